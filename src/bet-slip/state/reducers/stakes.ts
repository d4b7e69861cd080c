import type { PayloadAction } from '@/core/store';
import type { BasketState } from '../state';

type Amount = PayloadAction<{ amount: string }>;

export const stakeReducers = {
  setOrdinarAmount: (
    state: BasketState,
    { payload }: PayloadAction<{ outcomeId: string; amount: string }>,
  ) => {
    const { ordinar, express, system, basket } = state;
    // Who types a stake has settled on the type of the bet.
    state.isExpressDue = false;
    ordinar.outcomesAmounts[payload.outcomeId] = payload.amount;
    if (basket.entry.outcomesMap.sortedIds.length > 1) return;
    // From an accumulator that has shrunk to this bet: it would stand there again as soon as the next outcome comes.
    express.amount = '';
    system.amount = '';
  },
  setSingleAmountForEachOutcome: ({ ordinar, basket }: BasketState, { payload: { amount } }: Amount) => {
    ordinar.singleAmount = amount;
    for (const id of basket.entry.outcomesMap.sortedIds) ordinar.outcomesAmounts[id] = amount;
  },
  resetOutcomesAmounts: ({ ordinar }: BasketState) => {
    ordinar.outcomesAmounts = {};
  },
  setExpressAmount: ({ express }: BasketState, { payload }: Amount) => {
    express.amount = payload.amount;
  },
  setSystemAmount: ({ system }: BasketState, { payload }: Amount) => {
    system.amount = payload.amount;
  },
  setSystemSize: ({ system }: BasketState, { payload }: PayloadAction<number>) => {
    system.size = payload;
  },

  setAppliedCoupon: ({ basket }: BasketState, { payload }: PayloadAction<string | null>) => {
    basket.currentAppliedCoupon = payload;
  },
  /** A coupon pays for one bet only: for single bets on several outcomes nobody knows for which. */
  setAppliedCouponAmount: (
    { ordinar, express, system, basket }: BasketState,
    { payload }: PayloadAction<string>,
  ) => {
    const [id, ...others] = basket.entry.outcomesMap.sortedIds;
    if (id !== undefined && others.length === 0) ordinar.outcomesAmounts = { [id]: payload };
    express.amount = payload;
    system.amount = payload;
  },
};
