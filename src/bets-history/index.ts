import { untilLogOut } from '@/account/provider/until-log-out';
import { useInjectReducer, useInjectSaga } from '@/core/store';
import { all, call } from '@/core/store/effects';
import { watchPrices } from './cash-out/price-stream';
import { sellBets } from './cash-out/sale';
import { reducer, sliceKey } from './data/slice';
import { watchBets } from './data/workflows';

export { CASHOUT_BACKEND_ERRORS, DEFAULT_ERROR } from './cash-out/errors';
export { TIME_DELAY_MAKE_CASHOUT } from './cash-out/sale';
export * from './cash-out/selectors';
export * from './data/selectors';
export { betsHistoryProviderActions } from './data/slice';
export { CALENDAR_DATA_FORMAT, ECashoutStatusView, EMainTabBetStatus } from './data/vocabulary';

export const betsHistoryProviderSaga = untilLogOut(function* () {
  yield all([call(watchBets), call(watchPrices), call(sellBets)]);
});

/** Registers the store and the workflows of the user's bets. */
export const useBetsHistoryProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: betsHistoryProviderSaga });
};
