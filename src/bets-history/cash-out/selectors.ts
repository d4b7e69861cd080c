import { createSelector } from '@reduxjs/toolkit';
import { selectApiBasePath } from '@/core/config';
import type { RootState } from '@/core/store';
import { selectSlice } from '../data/selectors';
import { CASHOUT_BACKEND_ERRORS, DEFAULT_ERROR } from './errors';

const selectCashout = (state: RootState) => selectSlice(state).cashout;

/** Returns the URL of the stream with cash-out prices. */
export const selectCashoutUpdatesSSEConfiguration = (state: RootState, accountId: string) =>
  `${selectApiBasePath(state)}/bets/cashout-updates?account-id=${encodeURIComponent(accountId)}`;
export const selectCashoutUpdatesChannelSSE = (state: RootState) => selectCashout(state).sse.channel;

/** Returns the latest cash-out price of each bet, by bet id. */
export const selectCashoutPrices = (state: RootState) => selectCashout(state).data.entries;
export const selectCashoutByBetId = (state: RootState, betId: string) => selectCashoutPrices(state)[betId];
/** Returns the cash-out offer that the user is asked to confirm. */
export const selectCurrentCashout = (state: RootState) => selectCashout(state).data.currentCashout;
export const selectCashoutStatusView = (state: RootState) => selectCashout(state).layout.statusView;
/** @kept Not used by this app, but by other apps that share this code and show details of the cashed-out bet. */
export const selectCashoutSoldBet = (state: RootState) => selectCashout(state).data.soldBet;
export const selectHasUnreportedSale = (state: RootState) => !!selectCashout(state).data.hasUnreportedSale;

export const selectCashoutError = createSelector(
  [(state: RootState) => selectCashout(state).fetchItems.error],
  (error) => error && { code: error.code, title: CASHOUT_BACKEND_ERRORS[error.code ?? ''] ?? DEFAULT_ERROR },
);

/** @kept This name was replaced by `selectIsMakeCashoutLoading`, but other apps that share this code still use it. */
export const getIsMakeCashoutLoading = (state: RootState) => selectCashout(state).fetchItems.loading;

/**
 * @kept This app uses only `selectIsMakeCashoutLoading`. The other two are old names of selectors, which other apps
 * that share this code still use.
 */
export {
  getIsMakeCashoutLoading as selectIsMakeCashoutLoading,
  selectCashoutByBetId as getCashoutByBetId,
  selectCashoutUpdatesSSEConfiguration as getCashoutUpdatesSSEConfiguration,
};
