import type { ErrorPayload } from '@/api/errors';
import type { CashoutUpdate, SoldBet } from '@/api/models/bets';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import type { PayloadAction } from '@/core/store';
import { BetStatus } from '@/core/wire';
import type { BetsHistoryState } from '../state';
import { ECashoutStatusView } from '../vocabulary';

/**
 * A cashed-out bet, with the price of the cash-out in hundredths of the currency. The latest cash-out offer in the
 * store may differ from this price.
 */
type Sale = SoldBet & { cashoutAmount: number };

export const cashOutReducers = {
  subscribeCashoutSSE: () => {},
  unsubscribeCashoutSSE: ({ cashout }: BetsHistoryState) => {
    cashout.data.entries = {};
  },
  setCashoutChannelSSE: (
    { cashout }: BetsHistoryState,
    { payload }: PayloadAction<BetsHistoryState['cashout']['sse']['channel']>,
  ) => {
    cashout.sse.channel = payload;
  },
  setCashoutsSSE: ({ cashout }: BetsHistoryState, { payload }: PayloadAction<CashoutUpdate>) => {
    const { betId, amount } = payload;
    cashout.data.entries[betId] = amount ? { ...payload, amount: adjustAmountForFrontend(amount) } : payload;
  },
  /**
   * Deletes all cash-out prices when their stream reconnects, because updates may have been missed. The new connection
   * begins with all current prices.
   */
  forgetCashouts: ({ cashout }: BetsHistoryState) => {
    cashout.data.entries = {};
  },

  /** Asks the user to confirm the cash-out of the bet at its latest price. */
  setCurrentCashout: ({ cashout }: BetsHistoryState, { payload }: PayloadAction<{ betId: string }>) => {
    cashout.fetchItems.error = null;
    cashout.data.currentCashout = cashout.data.entries[payload.betId] ?? null;
  },
  unsetCurrentCashout: ({ cashout }: BetsHistoryState) => {
    cashout.fetchItems.error = null;
    cashout.data.currentCashout = null;
    if (!cashout.fetchItems.loading) cashout.layout.statusView = ECashoutStatusView.NONE;
  },

  makeCashout: ({ cashout }: BetsHistoryState) => {
    cashout.fetchItems.loading = true;
    // Remove the result of the previous cash-out, because the result of this one isn't known yet.
    cashout.layout.statusView = ECashoutStatusView.NONE;
  },
  makeCashoutSuccess: ({ bets, cashout }: BetsHistoryState, { payload }: PayloadAction<Sale>) => {
    const { cashoutAmount, ...soldBet } = payload;
    const { betId } = soldBet;
    const bet = bets.entries[betId];
    if (bet) bets.entries[betId] = { ...bet, status: BetStatus.Sold, amount: cashoutAmount };
    delete cashout.data.entries[betId];
    cashout.data.soldBet = soldBet;
    cashout.data.hasUnreportedSale = true;
    // Remove the error that was shown if this cash-out seemed to have failed at first, for example because its response
    // was lost.
    cashout.fetchItems.error = null;
    cashout.data.currentCashout = null;
    cashout.fetchItems.loading = false;
    cashout.layout.statusView = ECashoutStatusView.SUCCESS;
  },
  markSaleReported: ({ cashout }: BetsHistoryState) => {
    cashout.data.hasUnreportedSale = false;
  },
  makeCashoutError: ({ cashout }: BetsHistoryState, { payload }: PayloadAction<ErrorPayload>) => {
    cashout.fetchItems.error = payload;
    cashout.fetchItems.loading = false;
    cashout.layout.statusView = ECashoutStatusView.ERROR;
  },
  setCashoutStatusView: ({ cashout }: BetsHistoryState, { payload }: PayloadAction<ECashoutStatusView>) => {
    cashout.layout.statusView = payload;
    if (payload === ECashoutStatusView.NONE) cashout.data.soldBet = null;
  },
};
