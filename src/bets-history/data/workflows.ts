import { call, put, type SagaReturnType, select, takeLatest } from 'redux-saga/effects';
import { selectAccountId, selectAccountUser } from '@/account/provider/selectors';
import { getAccountId } from '@/account/provider/workflows';
import { getErrorOrUnknown } from '@/api/errors';
import type { Bet } from '@/api/models/bets';
import { deleteBets, getBets, getBetsStatistics } from '@/bet-slip/server/bets';
import { selectCurrentLangCode } from '@/localization/languages';
import { getPlayerIdsForBetsHistory } from '@/sports-data/players/player-ids';
import { playersProviderActions } from '@/sports-data/players/slice';
import { getFilters } from './requests';
import { selectSlice } from './selectors';
import { betsHistoryProviderSideEffects } from './side-effects';
import { betsHistoryProviderActions as actions } from './slice';

const { betsHistoryPage, renewal } = betsHistoryProviderSideEffects;

/** Has the names fetched that outcomes on players need. They join their bets when they come. */
export function* processPlayersSaga(bets: readonly Bet[]) {
  yield put(playersProviderActions.fetchPlayers({ playersIds: getPlayerIdsForBetsHistory(bets) }));
}

export function* fetchBetsSaga({ payload }: ReturnType<typeof actions.fetchBets>) {
  const { reqData, sideEffects } = payload;
  try {
    const locale: string = yield select(selectCurrentLangCode);
    // Right after the sign-in there is none yet: the server then takes the token's.
    const accountId: string | undefined = yield select(selectAccountId);
    const { data: resData }: SagaReturnType<typeof getBets> = yield call(getBets, {
      ...reqData,
      locale,
      accountId,
    });
    yield call(processPlayersSaga, resData.items);
    yield put(actions.fetchBetsSuccess({ resData }));
    if (sideEffects?.onSuccess) yield put(sideEffects.onSuccess({ reqData, resData }));
  } catch (thrown) {
    const error = getErrorOrUnknown(thrown);
    yield put(actions.fetchBetsError(error));
    if (sideEffects?.onError) yield put(sideEffects.onError(error));
  }
}

export function* fetchHistoryBetsPageSaga(
  action: ReturnType<typeof actions.fetchHistoryBetsPage | typeof actions.refreshHistoryBetsPage>,
) {
  const { filters, pagination }: ReturnType<typeof selectSlice> = yield select(selectSlice);
  const reqData = { ...getFilters(filters), ...pagination, ...action.payload?.requestData };
  yield put(actions.fetchBets({ reqData, sideEffects: betsHistoryPage }));
}

/** Takes the way of all requests for bets, so that any page that is asked for meanwhile replaces it. */
function* renewHistoryBetsSaga() {
  const isGuest: boolean = yield select((state) => !selectAccountUser(state));
  const { data, filters, pagination }: ReturnType<typeof selectSlice> = yield select(selectSlice);
  const { loading, refreshLoading } = data.bets.fetchItems;
  // In place of a page it would leave that one loading for ever.
  if (isGuest || loading || refreshLoading) return;
  const reqData = { ...getFilters(filters), offset: 0, limit: pagination.offset + pagination.limit };
  yield put(actions.fetchBets({ reqData, sideEffects: renewal }));
}

export function* fetchBetsStatisticsSaga() {
  try {
    const accountId: string | undefined = yield call(getAccountId);
    const { data }: SagaReturnType<typeof getBetsStatistics> = yield call(getBetsStatistics, { accountId });
    yield put(actions.fetchBetsStatisticsSuccess(data));
  } catch (error) {
    yield put(actions.fetchBetsStatisticsError(getErrorOrUnknown(error)));
  }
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
  yield takeLatest(actions.fetchBets, fetchBetsSaga);
  yield takeLatest([actions.fetchHistoryBetsPage, actions.refreshHistoryBetsPage], fetchHistoryBetsPageSaga);
  yield takeLatest(actions.renewHistoryBets, renewHistoryBetsSaga);
  yield takeLatest(actions.fetchBetsStatistics, fetchBetsStatisticsSaga);
  yield takeLatest(actions.deleteBets, deleteBetsSaga);
}
