import type { PayloadAction } from '@/core/store';
import type { BasketState } from '../state';

type Amount = PayloadAction<{ amount: string }>;

export const stakeReducers = {
  setOrdinarAmount: (
    state: BasketState,
    { payload }: PayloadAction<{ outcomeId: string; amount: string }>,
  ) => {
    const { ordinar, express, system, basket } = state;
    // After the user has added an outcome, the bet slip usually becomes an accumulator. Prevent this, because the user
    // has typed the stake of a single bet.
    state.isExpressDue = false;
    ordinar.outcomesAmounts[payload.outcomeId] = payload.amount;
    if (basket.entry.outcomesMap.sortedIds.length > 1) return;
    // Clear the stakes that the user typed for an earlier accumulator or system. Otherwise, these stakes would be
    // filled in again when the user adds another outcome.
    express.amount = '';
    system.amount = '';
  },
  /** @kept This app never dispatches this action. */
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
  /**
   * Uses the amount of the coupon that pays for the bet as the stake. Several single bets keep their stakes, because
   * the coupon pays for only one bet.
   */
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
