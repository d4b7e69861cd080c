import dayjs from 'dayjs';
import { getErrorOrUnknown } from '@/api/errors';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import type { RootState } from '@/core/store';
import { call, fork, put, race, select, take, takeLatest } from '@/core/store/effects';
import { takeLatestRequest } from '@/core/store/take-latest-request';
import { untilAnswered } from '@/core/store/until-answered';
import { isEqual } from '@/core/utils/is-equal';
import { selectCurrentLangCode } from '@/localization/languages';
import { DefaultCountersReq, formatFetchEventCountersReqData } from '@/sports-data/counters/requests';
import { DATE_FORMAT } from '@/sports-data/events/requests/date-format';
import { selectChildrenSportMap } from '@/sports-data/reference/selectors';
import { commonDataProviderActions } from '@/sports-data/reference/slice';
import { resultCountersActions } from '../counters/slice';
import { watchResultCounters } from '../counters/workflow';
import { loadLinkedResults, loadResult, loadResults } from '../server/by-ids';
import {
  getEventResultCounters,
  getEventResults,
  getEventResultsV2,
  getResultSportsCounters,
} from '../server/requests';
import { askForResults } from './ask-for-results';
import {
  selectAreResultsAskedFor,
  selectResultCountersIdsList,
  selectResultsDay,
  selectResultsFilterDate,
  selectResultsFilterSportId,
} from './selectors';
import { resultsProviderActions as actions, type ResultsQuestion } from './slice';

type Question = ResultsQuestion & { sportIds?: number[]; sportId?: number };

/** Of the current sport, unless others are named. */
function* requestResults({ payload }: { payload: Question }) {
  const { sportIds, sportId, reqData, withLinkedEvents } = payload;
  try {
    const currentSportId = yield* select(selectResultsFilterSportId);
    const answer = yield* call(askForResults, sportIds ?? currentSportId, reqData);
    const { items: events, groupedResults, paginationKey } = answer;
    const paginationFetch = answer.isInPages && payload.paginationFetch;
    yield put(actions.fetchResultsSuccess({ groupedResults, sportId, paginationKey, paginationFetch }));
    const areLinkedEnabled = yield* call(isFeatureFlagEnabledSaga, 'LINKED_EVENTS_ENABLED');
    if (areLinkedEnabled && withLinkedEvents) yield put(actions.fetchLinkedEvents({ events }));
    return true;
  } catch (error) {
    yield put(actions.fetchResultsError(getErrorOrUnknown(error)));
    return false;
  }
}

/** The sports that have results, from the address that the server has. */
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
  const { paginationFetch, withoutCounters }: Question = action.payload;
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

/** With another day chosen, answers about the last one aren't waited for. */
const untilAnotherDay = <Action>(worker: (action: Action) => Generator) =>
  function* (action: Action) {
    yield race([call(worker, action), take(dayChoices)]);
  };

const selectDayAndLanguage = (state: RootState) => [
  selectResultsFilterDate(state),
  selectCurrentLangCode(state),
];

const selectQuestion = (state: RootState) => [...selectDayAndLanguage(state), selectChildrenSportMap(state)];

/** The list of sports may come after the results. Before it does, the sports of a generic one aren't asked for. */
function* askAgainWithAllSports() {
  let known = yield* select(selectChildrenSportMap);
  while (true) {
    yield take([
      commonDataProviderActions.setCommonDataEntries,
      commonDataProviderActions.setCommonDataEntriesV2,
      commonDataProviderActions.fetchCommonDataSuccess,
    ]);
    const children = yield* select(selectChildrenSportMap);
    const isAskedFor = yield* select(selectAreResultsAskedFor);
    const sportIds = yield* select(selectResultCountersIdsList);
    const isNews = !isEqual(known, children);
    known = children;
    if (isNews && isAskedFor && sportIds.length > 0) yield put(actions.fetchResultsBySports({ sportIds }));
  }
}

function* chooseEndpoint() {
  const isInPages = yield* call(isFeatureFlagEnabledSaga, 'NEW_RESULTS_ENDPOINT');
  return isInPages ? getEventResultsV2 : getEventResults;
}

function* fetchEventResultsSaga({ payload }: ReturnType<typeof actions.fetchEventResults>) {
  try {
    const ask = yield* call(chooseEndpoint);
    const eventResults = yield* call(loadResult, ask, payload.eventId);
    yield put(actions.updateEventResults({ eventResults }));
    yield put(actions.fetchEventResultsSuccess());
  } catch (error) {
    yield put(actions.fetchEventResultsError(getErrorOrUnknown(error)));
  }
}

/** When the server fails, what is shown stays until the next time. */
function* renewResultsSaga({ payload }: ReturnType<typeof actions.renewResults>) {
  try {
    const eventResults = yield* call(loadResults, getEventResults, payload.ids);
    yield put(actions.renewResultsSuccess({ eventResults }));
  } catch {}
}

/** Nobody waits for linked events: when they fail, what is stored stays. */
function* fetchLinkedEventsSaga({ payload }: ReturnType<typeof actions.fetchLinkedEvents>) {
  try {
    const ask = yield* call(chooseEndpoint);
    const items = yield* call(loadLinkedResults, ask, payload.events);
    yield put(actions.fetchLinkedEventsSuccess({ items }));
  } catch {}
}

export function* resultsProviderSaga() {
  yield watchResultCounters(resultCountersActions.fetchEventResultCounters, selectResultsDay);
  yield takeLatest(dayChoices, fetchDaySaga);
  yield takeLatestRequest<SportAction>(
    [actions.fetchResults, actions.setCurrentSportIdFilter],
    untilAnotherDay(fetchResultsSaga),
    selectQuestion,
  );
  yield takeLatest(actions.fetchEventResults, fetchEventResultsSaga);
  yield takeLatestRequest(actions.renewResults, untilAnotherDay(renewResultsSaga), selectDayAndLanguage);
  yield takeLatest(actions.fetchLinkedEvents, fetchLinkedEventsSaga);
  yield takeLatestRequest(
    actions.fetchResultsBySports,
    untilAnotherDay(fetchResultsBySportsSaga),
    selectQuestion,
  );
  yield takeLatestRequest(
    actions.fetchResultCounters,
    untilAnotherDay(fetchResultCountersSaga),
    selectDayAndLanguage,
  );
  yield fork(askAgainWithAllSports);
}
