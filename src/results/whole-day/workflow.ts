import dayjs from 'dayjs';
import { DATE_FORMAT } from '@/api/date-format';
import { getErrorOrUnknown } from '@/api/errors';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import type { RootState } from '@/core/store';
import { call, fork, put, race, select, take, takeLatest } from '@/core/store/effects';
import { takeLatestRequest } from '@/core/store/take-latest-request';
import { untilAnswered } from '@/core/store/until-answered';
import { isEqual } from '@/core/utils/is-equal';
import { selectCurrentLangCode } from '@/localization/languages';
import { DefaultCountersReq, formatFetchEventCountersReqData } from '@/sports-data/counters/requests';
import { selectChildrenSportMap } from '@/sports-data/reference/selectors';
import { commonDataProviderActions } from '@/sports-data/reference/slice';
import { resultCountersActions } from '../counters/slice';
import { watchResultCounters } from '../counters/workflow';
import {
  getEventResultCounters,
  getEventResults,
  getEventResultsV2,
  getResultSportsCounters,
  loadLinkedResults,
  loadResult,
  loadResults,
} from '../server/requests';
import { loadResultsOfSports } from './load-results';
import {
  selectAreResultsRequested,
  selectResultCountersIdsList,
  selectResultsDay,
  selectResultsFilterDate,
  selectResultsFilterSportId,
} from './selectors';
import { resultsProviderActions as actions, type ResultsPayload } from './slice';

type Payload = ResultsPayload & { sportIds?: number[]; sportId?: number };

/**
 * Loads the results of the sports in `payload.sportIds`. Without this field, loads the results of the selected sport.
 */
function* requestResults({ payload }: { payload: Payload }) {
  const { sportIds, sportId, reqData, withLinkedEvents } = payload;
  try {
    const currentSportId = yield* select(selectResultsFilterSportId);
    const response = yield* call(loadResultsOfSports, sportIds ?? currentSportId, reqData);
    const { items: events, groupedResults, paginationKey } = response;
    const paginationFetch = response.isInPages && payload.paginationFetch;
    yield put(actions.fetchResultsSuccess({ groupedResults, sportId, paginationKey, paginationFetch }));
    const areLinkedEnabled = yield* call(isFeatureFlagEnabledSaga, 'LINKED_EVENTS_ENABLED');
    if (areLinkedEnabled && withLinkedEvents) yield put(actions.fetchLinkedEvents({ events }));
    return true;
  } catch (error) {
    yield put(actions.fetchResultsError(getErrorOrUnknown(error)));
    return false;
  }
}

/**
 * Requests the number of results of each sport. The feature flag `NEW_COUNTERS_ENDPOINT` selects the address:
 * "/counters/event-results" or "/sports-counters/results".
 */
function* countSports(aggregateByGeneric?: boolean) {
  const isForAnyFilter = yield* call(isFeatureFlagEnabledSaga, 'NEW_COUNTERS_ENDPOINT');
  if (isForAnyFilter) {
    const day = yield* select(selectResultsDay);
    const statuses = formatFetchEventCountersReqData(DefaultCountersReq.RESULTS);
    const request = { ...statuses, ...day, aggregateByGeneric };
    const { bySport } = yield* call(getEventResultCounters, request);
    return Object.values(bySport);
  }
  const date = yield* select(selectResultsFilterDate);
  const { items } = yield* call(getResultSportsCounters, {
    date: dayjs(date).format(DATE_FORMAT),
    aggregateByGeneric,
  });
  return items;
}

function* requestResultCounters({ payload }: ReturnType<typeof actions.fetchResultCounters>) {
  try {
    const hasGenericSports = yield* call(isFeatureFlagEnabledSaga, 'GENERIC_SPORT_ENABLED');
    const aggregateByGeneric = payload.aggregateByGeneric ?? (hasGenericSports || undefined);
    const items = yield* call(countSports, aggregateByGeneric);
    yield put(actions.fetchResultCountersSuccess({ items }));
    return true;
  } catch (error) {
    yield put(actions.fetchResultCountersError(getErrorOrUnknown(error)));
    return false;
  }
}

type SportAction = ReturnType<(typeof actions)['fetchResults' | 'setCurrentSportIdFilter']>;

function* fetchResultsSaga(action: SportAction) {
  const { paginationFetch, withoutCounters }: Payload = action.payload;
  if (!paginationFetch && !withoutCounters) yield put(actions.fetchResultCounters({}));
  yield call(untilAnswered(requestResults, actions.fetchResults), action);
}

const fetchResultsBySportsSaga = untilAnswered(requestResults, actions.fetchResultsBySports);
const fetchResultCountersSaga = untilAnswered(requestResultCounters, actions.fetchResultCounters);

function* fetchDaySaga() {
  yield call(fetchResultCountersSaga, actions.fetchResultCounters({}));
  const sportIds = yield* select(selectResultCountersIdsList);
  if (sportIds.length > 0) yield put(actions.fetchResultsBySports({ sportIds }));
  else yield put(actions.fetchResultsSuccess({ groupedResults: {}, paginationKey: null }));
}

const dayChoices = [actions.setDateFilter, actions.resetDatePickerRangeValues];

/**
 * Cancels `worker` when the user selects another day, because the response for the previous day is no longer needed.
 */
const untilDayChanges = <Action>(worker: (action: Action) => Generator) =>
  function* (action: Action) {
    yield race([call(worker, action), take(dayChoices)]);
  };

const selectDayAndLanguage = (state: RootState) => [
  selectResultsFilterDate(state),
  selectCurrentLangCode(state),
];

const selectRequestContext = (state: RootState) => [
  ...selectDayAndLanguage(state),
  selectChildrenSportMap(state),
];

/**
 * Loads the results again if the list of sports arrives only after the results. Without this list, the app doesn't know
 * which sports belong to a combined sport, such as "Cybersport", and can't request their results.
 */
function* reloadWithRelatedSports() {
  let known = yield* select(selectChildrenSportMap);
  while (true) {
    yield take([
      commonDataProviderActions.setCommonDataEntries,
      commonDataProviderActions.setCommonDataEntriesV2,
      commonDataProviderActions.fetchCommonDataSuccess,
    ]);
    const children = yield* select(selectChildrenSportMap);
    const isRequested = yield* select(selectAreResultsRequested);
    const sportIds = yield* select(selectResultCountersIdsList);
    const hasChanged = !isEqual(known, children);
    known = children;
    if (hasChanged && isRequested && sportIds.length > 0)
      yield put(actions.fetchResultsBySports({ sportIds }));
  }
}

function* chooseEndpoint() {
  const isInPages = yield* call(isFeatureFlagEnabledSaga, 'NEW_RESULTS_ENDPOINT');
  return isInPages ? getEventResultsV2 : getEventResults;
}

function* fetchEventResultsSaga({ payload }: ReturnType<typeof actions.fetchEventResults>) {
  try {
    const request = yield* call(chooseEndpoint);
    const eventResults = yield* call(loadResult, request, payload.eventId);
    yield put(actions.updateEventResults({ eventResults }));
    yield put(actions.fetchEventResultsSuccess());
  } catch (error) {
    yield put(actions.fetchEventResultsError(getErrorOrUnknown(error)));
  }
}

/** Updates the live matches in the list of results. If the request fails, the list keeps their old scores. */
function* renewResultsSaga({ payload }: ReturnType<typeof actions.renewResults>) {
  try {
    const eventResults = yield* call(loadResults, getEventResults, payload.ids);
    yield put(actions.renewResultsSuccess({ eventResults }));
  } catch {}
}

/**
 * Loads related results, such as those of the halves of a match. Failures aren't reported, because no screen waits for
 * these results.
 */
function* fetchLinkedEventsSaga({ payload }: ReturnType<typeof actions.fetchLinkedEvents>) {
  try {
    const request = yield* call(chooseEndpoint);
    const items = yield* call(loadLinkedResults, request, payload.events);
    yield put(actions.fetchLinkedEventsSuccess({ items }));
  } catch {}
}

export function* resultsProviderSaga() {
  yield watchResultCounters(resultCountersActions.fetchEventResultCounters, selectResultsDay);
  yield takeLatest(dayChoices, fetchDaySaga);
  yield takeLatestRequest<SportAction>(
    [actions.fetchResults, actions.setCurrentSportIdFilter],
    untilDayChanges(fetchResultsSaga),
    selectRequestContext,
  );
  yield takeLatest(actions.fetchEventResults, fetchEventResultsSaga);
  yield takeLatestRequest(actions.renewResults, untilDayChanges(renewResultsSaga), selectDayAndLanguage);
  yield takeLatest(actions.fetchLinkedEvents, fetchLinkedEventsSaga);
  yield takeLatestRequest(
    actions.fetchResultsBySports,
    untilDayChanges(fetchResultsBySportsSaga),
    selectRequestContext,
  );
  yield takeLatestRequest(
    actions.fetchResultCounters,
    untilDayChanges(fetchResultCountersSaga),
    selectDayAndLanguage,
  );
  yield fork(reloadWithRelatedSports);
}
