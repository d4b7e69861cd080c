import { useInjectReducer, useInjectSaga } from '@/core/store';
import { reducer, sliceKey } from './data/slice';
import { betsHistoryProviderSaga } from './workflow';

export { CASHOUT_BACKEND_ERRORS, DEFAULT_ERROR } from './cash-out/errors';
export { TIME_DELAY_MAKE_CASHOUT } from './cash-out/sale';
export * from './cash-out/selectors';
export * from './data/selectors';
export { betsHistoryProviderActions } from './data/slice';
export { CALENDAR_DATA_FORMAT, ECashoutStatusView, EMainTabBetStatus } from './data/vocabulary';

/** Registers the store and the workflows of the user's bets. */
export const useBetsHistoryProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: betsHistoryProviderSaga });
};
