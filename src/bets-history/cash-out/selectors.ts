import { createSelector } from '@reduxjs/toolkit';
import { selectApiBasePath } from '@/core/config';
import type { RootState } from '@/core/store';
import { selectSlice } from '../data/selectors';
import { CASHOUT_BACKEND_ERRORS, DEFAULT_ERROR } from './errors';

const selectCashout = (state: RootState) => selectSlice(state).cashout;

/** The address of the stream of offers. */
export const selectCashoutUpdatesSSEConfiguration = (state: RootState, accountId: string) =>
  `${selectApiBasePath(state)}/bets/cashout-updates?account-id=${encodeURIComponent(accountId)}`;
export const selectCashoutUpdatesChannelSSE = (state: RootState) => selectCashout(state).sse.channel;

/** The newest of each bet. */
export const selectCashoutPrices = (state: RootState) => selectCashout(state).data.entries;
export const selectCashoutByBetId = (state: RootState, betId: string) => selectCashoutPrices(state)[betId];
/** The offer that the user is asked about. */
export const selectCurrentCashout = (state: RootState) => selectCashout(state).data.currentCashout;
export const selectCashoutStatusView = (state: RootState) => selectCashout(state).layout.statusView;
/** @kept */
export const selectCashoutSoldBet = (state: RootState) => selectCashout(state).data.soldBet;
export const selectHasUntoldSale = (state: RootState) => !!selectCashout(state).data.hasUntoldSale;

export const selectCashoutError = createSelector(
  [(state: RootState) => selectCashout(state).fetchItems.error],
  (error) => error && { code: error.code, title: CASHOUT_BACKEND_ERRORS[error.code ?? ''] ?? DEFAULT_ERROR },
);

/** @kept */
export const getIsMakeCashoutLoading = (state: RootState) => selectCashout(state).fetchItems.loading;

/** @kept */
export {
  getIsMakeCashoutLoading as selectIsMakeCashoutLoading,
  selectCashoutByBetId as getCashoutByBetId,
  selectCashoutUpdatesSSEConfiguration as getCashoutUpdatesSSEConfiguration,
};
