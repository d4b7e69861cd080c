import { call, put, race, select, take, takeLatest } from 'redux-saga/effects';
import { getErrorOrUnknown } from '@/api/errors';
import type { EventResultsPage } from '@/api/models/results';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import { takeLatestRequest } from '@/core/store/take-latest-request';
import { PaginationKeyDirection } from '@/core/wire';
import { selectCurrentLangCode } from '@/localization/languages';
import { fetchResultCountersOfDay } from '../counters/question';
import { resultCountersActions } from '../counters/slice';
import { getEventResultsV2, type ResultsRequestV2 } from '../server/requests';
import { untilAnswered } from '../server/until-answered';
import {
  selectEventResultsListConfig,
  selectEventResultsListFilters,
  selectEventResultsNextPageKey,
} from './selectors';
import { actions, type ListFilters } from './slice';

function* buildRequest(extra?: ResultsRequestV2) {
  const config: ResultsRequestV2 = yield select(selectEventResultsListConfig);
  const filters: ListFilters = yield select(selectEventResultsListFilters);
  const locale: string = yield select(selectCurrentLangCode);
  const includeSubsports: boolean = yield call(isFeatureFlagEnabledSaga, 'GENERIC_SPORT_ENABLED');
  // A keyboard adds a blank after a word that it has suggested.
  const searchQuery = filters.searchQuery?.trim() || undefined;
  return { locale, includeSubsports, ...config, ...filters, searchQuery, ...extra };
}

interface Outcome {
  onSuccess: typeof actions.fetchEventResultsListSuccess | typeof actions.fetchEventResultsListNextSuccess;
  onError: typeof actions.fetchEventResultsListError | typeof actions.fetchEventResultsListNextError;
}

function* fetchEventResults(request: ResultsRequestV2, { onSuccess, onError }: Outcome) {
  try {
    yield put(actions.fetchEventResults());
    const page: EventResultsPage = yield call(getEventResultsV2, request);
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
  const request: ResultsRequestV2 = yield call(buildRequest, reqData);
  const isAnswered: boolean = yield call(fetchEventResults, request, {
    onSuccess: actions.fetchEventResultsListSuccess,
    onError: actions.fetchEventResultsListError,
  });
  return isAnswered;
}

type ListAction = ReturnType<typeof actions.setFilters | typeof actions.fetchEventResultsList>;

function* fetchEventResultsSaga({ payload: { shouldUpdateCounters, reqData } }: ListAction) {
  if (shouldUpdateCounters) {
    // Not as a part of this run: another filter of the same day ends it, and the counters are wanted all the same.
    yield put(fetchResultCountersOfDay());
    yield take(resultCountersActions.fetchEventResultCountersSuccess);
  }
  const request = untilAnswered(requestFirstPage, resultCountersActions.fetchEventResultCountersV2);
  yield call(request, reqData);
}

function* requestNextPage(pageKey: string) {
  const request: ResultsRequestV2 = yield call(buildRequest, {
    pageKey,
    pageKeyDirection: PaginationKeyDirection.Forward,
  });
  yield put(actions.fetchEventResultsListNextStart());
  const isAnswered: boolean = yield call(fetchEventResults, request, {
    onSuccess: actions.fetchEventResultsListNextSuccess,
    onError: actions.fetchEventResultsListNextError,
  });
  // Its spinner turns on until the page is there.
  if (!isAnswered) yield put(actions.fetchEventResultsListNextStart());
  return isAnswered;
}

function* fetchEventResultsNextPageSaga() {
  const pageKey: string | null | undefined = yield select(selectEventResultsNextPageKey);
  if (pageKey) yield call(untilAnswered(requestNextPage, actions.fetchEventResultsListNextPage), pageKey);
}

const listActions = [actions.setFilters, actions.fetchEventResultsList];

/** A further page of another list would end up in this one. */
function* fetchNextPageOfThisList() {
  yield race([call(fetchEventResultsNextPageSaga), take(listActions)]);
}

export function* resultProviderRootSaga() {
  yield takeLatest<ListAction>(listActions, fetchEventResultsSaga);
  yield takeLatestRequest(
    actions.fetchEventResultsListNextPage,
    fetchNextPageOfThisList,
    selectEventResultsNextPageKey,
  );
}
