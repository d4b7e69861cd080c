import { selectAccountId, selectIsGuest } from '@/account/provider/selectors';
import { getAccountId } from '@/account/provider/workflows';
import { getErrorOrUnknown, type RequestState } from '@/api/errors';
import type { Bet } from '@/api/models/bets';
import type { RootState } from '@/core/store';
import { call, put, race, select, take, takeLatest } from '@/core/store/effects';
import { withLaterLooks } from '@/core/store/later-looks';
import { untilAnswered } from '@/core/store/until-answered';
import { selectCurrentLangCode } from '@/localization/languages';
import { getPlayerIdsForBetsHistory } from '@/sports-data/players/player-ids';
import { playersProviderActions } from '@/sports-data/players/slice';
import { type BetsRequest, getCurrentFilters } from './requests';
import { selectBetsHistoryDataBetsFetchItems, selectBetsStatisticsLoading, selectSlice } from './selectors';
import { deleteBets, getBets, getBetsStatistics } from './server';
import { betsHistoryProviderSideEffects } from './side-effects';
import { betsHistoryProviderActions as actions } from './slice';
import { FIRST_PAGE } from './state';
import { ECashoutStatusView } from './vocabulary';

const { betsHistoryPage, renewal } = betsHistoryProviderSideEffects;

/** Has the names fetched that outcomes on players need. They join their bets when they come. */
export function* processPlayersSaga(bets: readonly Bet[]) {
  yield put(playersProviderActions.fetchPlayers({ playersIds: getPlayerIdsForBetsHistory(bets) }));
}

export function* requestBets(reqData: BetsRequest) {
  const locale = yield* select(selectCurrentLangCode);
  // Right after the sign-in there is none yet: the server then takes the token's.
  const accountId = yield* select(selectAccountId);
  const { data } = yield* call(getBets, { ...reqData, locale, accountId });
  return data;
}

/** A long list may be more than the server gives at once: it is then asked for the rest. */
function* requestAllBets({ limit = FIRST_PAGE.limit, offset = 0, ...wanted }: BetsRequest) {
  const bets = new Map<string, Bet>();
  while (true) {
    const before = bets.size;
    const reqData = { ...wanted, offset: offset + before, limit: limit - before };
    const { items, hasMore } = yield* call(requestBets, reqData);
    for (const bet of items) bets.set(bet.id, bet);
    const isWhole = !hasMore || bets.size >= limit || bets.size === before;
    if (isWhole || limit <= FIRST_PAGE.limit) return { items: [...bets.values()], hasMore };
  }
}

/** Tells whether there was an answer. */
export function* fetchBetsSaga({ payload }: ReturnType<typeof actions.fetchBets>) {
  const { reqData, sideEffects } = payload;
  try {
    const resData = yield* call(requestAllBets, reqData);
    yield call(processPlayersSaga, resData.items);
    yield put(actions.fetchBetsSuccess({ resData }));
    if (sideEffects?.onSuccess) yield put(sideEffects.onSuccess({ reqData, resData }));
    return true;
  } catch (thrown) {
    const error = getErrorOrUnknown(thrown);
    yield put(actions.fetchBetsError(error));
    if (sideEffects?.onError) yield put(sideEffects.onError(error));
    return false;
  }
}

/** Nobody is told that there are no bets because the server didn't say. A guest has none to wait for. */
const fetchBetsUntilAnswered = untilAnswered(function* (action: ReturnType<typeof actions.fetchBets>) {
  const isAnswered = yield* call(fetchBetsSaga, action);
  const isGuest = yield* select(selectIsGuest);
  return isAnswered || isGuest;
});

export function* fetchHistoryBetsPageSaga(
  action: ReturnType<typeof actions.fetchHistoryBetsPage | typeof actions.refreshHistoryBetsPage>,
) {
  const slice = yield* select(selectSlice);
  const reqData = { ...getCurrentFilters(slice), ...slice.pagination, ...action.payload?.requestData };
  yield put(actions.fetchBets({ reqData, sideEffects: betsHistoryPage }));
}

export const selectIsSaleNews = (state: RootState) => {
  const { fetchItems, layout } = selectSlice(state).cashout;
  return fetchItems.loading || layout.statusView === ECashoutStatusView.SUCCESS;
};

/** A sold bet is no running one any more. It stays in its place until the user has seen what it was sold for. */
function* waitForEndOfSale() {
  while (yield* select(selectIsSaleNews)) {
    yield take([actions.setCashoutStatusView, actions.makeCashoutError]);
  }
}

/** Takes the way of all requests for bets, so that any page that is asked for meanwhile replaces it. */
function* renewNow() {
  yield call(waitForEndOfSale);
  const isGuest = yield* select(selectIsGuest);
  const slice = yield* select(selectSlice);
  const { data, pagination } = slice;
  const { loading, refreshLoading, error } = data.bets.fetchItems;
  // In place of a page it would leave that one loading for ever.
  if (isGuest || loading || refreshLoading) return;
  if (error) {
    // The page that has failed is wanted still, and now somebody looks.
    yield put(actions.fetchHistoryBetsPage());
    return;
  }
  const reqData = { ...getCurrentFilters(slice), offset: 0, limit: pagination.offset + pagination.limit };
  yield put(actions.fetchBets({ reqData, sideEffects: renewal }));
}

/** A page that has failed is asked for again by itself. */
function* renewUnlessFailed() {
  const { error } = yield* select(selectBetsHistoryDataBetsFetchItems);
  if (!error) yield call(renewNow);
}

const renewHistoryBetsSaga = withLaterLooks(renewNow, renewUnlessFailed);

/** The list may have moved between two pages: bets would be missing or, placed meanwhile, not be there. */
function* renewAfterFurtherPage({ payload }: ReturnType<typeof actions.fetchHistoryBetsPageSuccess>) {
  if (payload.reqData.offset) yield put(actions.renewHistoryBets());
}

const fetchBetsStatisticsSaga = untilAnswered<void>(function* () {
  try {
    const accountId = yield* call(getAccountId);
    const { data } = yield* call(getBetsStatistics, { accountId });
    yield put(actions.fetchBetsStatisticsSuccess(data));
    return true;
  } catch (error) {
    yield put(actions.fetchBetsStatisticsError(getErrorOrUnknown(error)));
    return false;
  }
});

function* renewBetsStatisticsSaga() {
  const isLoading = yield* select(selectBetsStatisticsLoading);
  if (!isLoading) yield race([call(fetchBetsStatisticsSaga), take(actions.fetchBetsStatistics)]);
}

/** What has failed is asked for again by itself. */
const isAtRest = ({ loading, error }: RequestState) => !loading && !error;

function* followHistoryBetsSaga() {
  const { bets, data } = yield* select(selectSlice);
  if (isAtRest(data.betsStatistics.fetchItem)) yield put(actions.renewBetsStatistics());
  if (isAtRest(bets.fetchItems)) yield call(renewNow);
}

export function* deleteBetsSaga() {
  try {
    yield call(deleteBets);
    yield put(actions.deleteBetsSuccess());
  } catch (error) {
    yield put(actions.deleteBetsError(getErrorOrUnknown(error)));
  }
}

export function* watchBets() {
  yield takeLatest(actions.fetchBets, fetchBetsUntilAnswered);
  yield takeLatest([actions.fetchHistoryBetsPage, actions.refreshHistoryBetsPage], fetchHistoryBetsPageSaga);
  yield takeLatest(actions.renewHistoryBets, renewHistoryBetsSaga);
  yield takeLatest(actions.followHistoryBets, followHistoryBetsSaga);
  yield takeLatest(actions.fetchHistoryBetsPageSuccess, renewAfterFurtherPage);
  yield takeLatest(actions.fetchBetsStatistics, fetchBetsStatisticsSaga);
  yield takeLatest(actions.renewBetsStatistics, renewBetsStatisticsSaga);
  yield takeLatest(actions.deleteBets, deleteBetsSaga);
}
