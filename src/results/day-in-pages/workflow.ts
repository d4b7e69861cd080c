import { getErrorOrUnknown } from '@/api/errors';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import { call, put, race, select, take, takeLatest } from '@/core/store/effects';
import { takeEveryRequest, takeLatestRequest } from '@/core/store/take-latest-request';
import { untilAnswered } from '@/core/store/until-answered';
import { PaginationKeyDirection } from '@/core/wire';
import { selectCurrentLangCode } from '@/localization/languages';
import { fetchResultCountersOfDay, resultCountersActions } from '../counters/slice';
import { watchResultCounters } from '../counters/workflow';
import {
  getEventResultsV2,
  loadLinkedResults,
  loadResult,
  loadResults,
  type ResultsRequestV2,
} from '../server/requests';
import {
  selectEventResultsDay,
  selectEventResultsList,
  selectEventResultsListConfig,
  selectEventResultsListFilters,
  selectEventResultsNextPageKey,
} from './selectors';
import { actions } from './slice';

function* buildRequest(extra?: ResultsRequestV2) {
  const config = yield* select(selectEventResultsListConfig);
  const filters = yield* select(selectEventResultsListFilters);
  const locale = yield* select(selectCurrentLangCode);
  const includeSubsports = yield* call(isFeatureFlagEnabledSaga, 'GENERIC_SPORT_ENABLED');
  // Remove the space that keyboards add after a suggested word.
  const searchQuery = filters.searchQuery?.trim() || undefined;
  return { locale, includeSubsports, ...config, ...filters, searchQuery, ...extra };
}

interface ResultActions {
  onSuccess: typeof actions.fetchEventResultsListSuccess | typeof actions.fetchEventResultsListNextSuccess;
  onError: typeof actions.fetchEventResultsListError | typeof actions.fetchEventResultsListNextError;
}

function* fetchEventResults(request: ResultsRequestV2, { onSuccess, onError }: ResultActions) {
  try {
    yield put(actions.fetchEventResults());
    const page = yield* call(getEventResultsV2, request);
    yield put(actions.fetchEventResultsSuccess());
    yield put(onSuccess(page));
    return true;
  } catch (error) {
    yield put(actions.fetchEventResultsError(getErrorOrUnknown(error)));
    yield put(onError());
    return false;
  }
}

function* requestFirstPage(reqData?: ResultsRequestV2) {
  const request = yield* call(buildRequest, reqData);
  const isAnswered = yield* call(fetchEventResults, request, {
    onSuccess: actions.fetchEventResultsListSuccess,
    onError: actions.fetchEventResultsListError,
  });
  return isAnswered;
}

type ListAction = ReturnType<typeof actions.setFilters | typeof actions.fetchEventResultsList>;

function* fetchEventResultsSaga({ payload }: ListAction) {
  const { shouldUpdateCounters, withLinkedEvents, reqData } = payload;
  if (shouldUpdateCounters) {
    // Dispatch an action to request how many results each sport has. If this workflow sent the request itself, the
    // request would be cancelled when the user chooses another filter, although the numbers would still be needed.
    yield put(fetchResultCountersOfDay());
    yield take([
      resultCountersActions.fetchEventResultCountersSuccess,
      // If the number of results for each sport couldn't be loaded, load the results nevertheless.
      resultCountersActions.fetchEventResultCountersError,
    ]);
  }
  const request = untilAnswered(requestFirstPage, resultCountersActions.fetchEventResultCountersV2);
  yield call(request, reqData);
  const areLinkedEnabled = yield* call(isFeatureFlagEnabledSaga, 'LINKED_EVENTS_ENABLED');
  if (areLinkedEnabled && withLinkedEvents) {
    const events = yield* select(selectEventResultsList);
    yield put(actions.fetchLinkedEvents({ events }));
  }
}

function* requestNextPage(pageKey: string) {
  const request = yield* call(buildRequest, {
    pageKey,
    pageKeyDirection: PaginationKeyDirection.Forward,
  });
  yield put(actions.fetchEventResultsListNextStart());
  const isAnswered = yield* call(fetchEventResults, request, {
    onSuccess: actions.fetchEventResultsListNextSuccess,
    onError: actions.fetchEventResultsListNextError,
  });
  // If this page of results failed to load, the app tries again soon. Keep the loading indicator visible until then.
  if (!isAnswered) yield put(actions.fetchEventResultsListNextStart());
  return isAnswered;
}

function* fetchEventResultsNextPageSaga() {
  const pageKey = yield* select(selectEventResultsNextPageKey);
  if (pageKey) yield call(untilAnswered(requestNextPage, actions.fetchEventResultsListNextPage), pageKey);
}

const listActions = [actions.setFilters, actions.fetchEventResultsList];

/**
 * Cancels `worker`, which loads a page of results, as soon as another list of results is requested, for example for
 * another day. Otherwise, the page would be added to the wrong list.
 */
const untilListChanges = <Action>(worker: (action: Action) => Generator) =>
  function* (action: Action) {
    yield race([call(worker, action), take([...listActions, actions.setListInfo])]);
  };

function* fetchEventResultSaga({ payload: { eventId } }: ReturnType<typeof actions.fetchEventResult>) {
  try {
    const eventResults = yield* call(loadResult, getEventResultsV2, eventId);
    yield put(actions.updateEventResults({ eventResults }));
    yield put(actions.fetchEventResultSuccess({ eventId }));
  } catch (error) {
    yield put(actions.fetchEventResultError({ eventId, error: getErrorOrUnknown(error) }));
  }
}

/** Updates the live matches in the list of results. If the request fails, the list keeps their old scores. */
function* renewResultsSaga({ payload }: ReturnType<typeof actions.renewResults>) {
  try {
    const eventResults = yield* call(loadResults, getEventResultsV2, payload.ids);
    yield put(actions.updateEventResults({ eventResults }));
  } catch {}
}

/**
 * Loads related results, such as those of the halves of a match. Failures aren't reported, because no screen waits for
 * these results.
 */
function* fetchLinkedEventsSaga({ payload }: ReturnType<typeof actions.fetchLinkedEvents>) {
  try {
    const events = yield* call(loadLinkedResults, getEventResultsV2, payload.events);
    yield put(actions.fetchLinkedEventsSuccess({ events }));
  } catch {}
}

export function* resultProviderRootSaga() {
  yield watchResultCounters(resultCountersActions.fetchEventResultCountersV2, selectEventResultsDay);
  yield takeLatest<ListAction>(listActions, untilListChanges(fetchEventResultsSaga));
  yield takeLatestRequest(
    actions.fetchEventResultsListNextPage,
    untilListChanges(fetchEventResultsNextPageSaga),
    selectEventResultsNextPageKey,
  );
  yield takeEveryRequest(actions.fetchEventResult, fetchEventResultSaga);
  yield takeLatestRequest(actions.renewResults, renewResultsSaga, selectCurrentLangCode);
  yield takeLatest(actions.fetchLinkedEvents, fetchLinkedEventsSaga);
}
