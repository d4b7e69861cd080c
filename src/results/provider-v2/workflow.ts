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
  } catch (error) {
    yield put(actions.fetchEventResultsError(getErrorOrUnknown(error)));
    yield put(onError());
  }
}

type ListAction = ReturnType<typeof actions.setFilters | typeof actions.fetchEventResultsList>;

function* fetchEventResultsSaga({ payload: { shouldUpdateCounters, reqData } }: ListAction) {
  if (shouldUpdateCounters) {
    // Not as a part of this run: another filter of the same day ends it, and the counters are wanted all the same.
    yield put(fetchResultCountersOfDay());
    yield take([
      resultCountersActions.fetchEventResultCountersSuccess,
      resultCountersActions.fetchEventResultCountersError,
    ]);
  }
  const request: ResultsRequestV2 = yield call(buildRequest, reqData);
  yield call(fetchEventResults, request, {
    onSuccess: actions.fetchEventResultsListSuccess,
    onError: actions.fetchEventResultsListError,
  });
}

function* fetchEventResultsNextPageSaga() {
  const pageKey: string | null | undefined = yield select(selectEventResultsNextPageKey);
  if (!pageKey) return;
  yield put(actions.fetchEventResultsListNextStart());
  const request: ResultsRequestV2 = yield call(buildRequest, {
    pageKey,
    pageKeyDirection: PaginationKeyDirection.Forward,
  });
  yield call(fetchEventResults, request, {
    onSuccess: actions.fetchEventResultsListNextSuccess,
    onError: actions.fetchEventResultsListNextError,
  });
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
