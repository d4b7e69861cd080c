import { createSelector } from '@reduxjs/toolkit';
import { selectAccountBalance, selectAccountBonus } from '@/account/provider/selectors';
import { sumAmounts } from '@/core/amounts/hundredths';
import { selectFeatureFlags } from '@/core/config';
import type { RootState } from '@/core/store';
import type { TextKey } from '@/localization/dictionaries';
import { selectCurrencyMinBet } from '@/sports-data/reference/account-currency';
import { readStake } from '../rules/read-stake';
import { getStakeRule } from '../rules/stake-rules';
import { EBetTypes } from '../vocabulary/bet-types';
import { EAllBasketErrors, getErrorMessageKey } from '../vocabulary/errors';
import { selectBasketOutcomes, selectMaxBetExpressSystem } from './outcomes';
import {
  selectBasketAppliedCoupon,
  selectBasketBetTypeTab,
  selectBasketBonusWallet,
  selectExpressOutcomeValue,
  selectOrdinarOutcomesAmounts,
  selectSystemAmount,
} from './slip';

/** Of the outcomes that are in the slip: those that have left it may have left their stakes. */
export const selectOrdinarTotalAmount = createSelector(
  [selectBasketOutcomes, selectOrdinarOutcomesAmounts],
  (outcomes, amounts) => sumAmounts(outcomes.map(({ id }) => readStake(amounts[id]))),
);

/** The text of the stake on all outcomes together; single bets have none. */
export const selectCombinedStake = (state: RootState): string =>
  ({ Ordinar: () => '', Express: selectExpressOutcomeValue, System: selectSystemAmount })[
    selectBasketBetTypeTab(state)
  ](state);

/** What a press on "Place bet" stakes, in units of the currency. */
export const selectCurrentBetAmount = (state: RootState): number =>
  selectBasketBetTypeTab(state) === EBetTypes.Ordinar
    ? selectOrdinarTotalAmount(state)
    : readStake(selectCombinedStake(state));

export const selectAvailableAmount = (state: RootState) =>
  selectBasketBonusWallet(state) ? selectAccountBonus(state) : selectAccountBalance(state);

export const selectBasketBalanceError = (state: RootState) => {
  if (selectBasketAppliedCoupon(state)) return null;
  // Nobody is refused for a balance that can't be read.
  if (!(selectCurrentBetAmount(state) > selectAvailableAmount(state))) return null;
  return selectBasketBonusWallet(state)
    ? EAllBasketErrors.BETS_INSUFFICIENT_BONUS
    : EAllBasketErrors.BETS_INSUFFICIENT_BALANCE;
};

const selectStakeRule = (state: RootState) =>
  getStakeRule(!!selectFeatureFlags(state).BASKET_VALIDATION_IMPROVEMENTS);

interface StakeCheck {
  id: string;
  amount: string;
  maxBet: number;
  /** Absent when the stake is valid. */
  message?: TextKey;
}

// The stakes are checked where they are read. So a limit that the server has just changed counts at once.

/** The single stakes that have been typed, by the ids of their outcomes. */
export const selectOrdinarOutcomeErrors = createSelector(
  [selectBasketOutcomes, selectOrdinarOutcomesAmounts, selectCurrencyMinBet, selectStakeRule],
  (outcomes, amounts, minValue, check) => {
    const checks = outcomes.flatMap(({ id, maxBet }): [string, StakeCheck][] => {
      const amount = amounts[id];
      if (!amount) return [];
      const code = check({ amount, maxValue: maxBet, minValue });
      return [[id, { id, amount, maxBet, message: code ? getErrorMessageKey(code) : undefined }]];
    });
    return Object.fromEntries<StakeCheck | undefined>(checks);
  },
);

/** What to write under the stake field of a card. */
export const selectOrdinarErrorMessage = (state: RootState, outcomeId: string) =>
  selectOrdinarOutcomeErrors(state)[outcomeId]?.message;

export const selectHasOrdinarErrorMessage = createSelector([selectOrdinarOutcomeErrors], (checks) =>
  Object.values(checks).some((check) => !!check?.message),
);

/** What is wrong with the stake of an accumulator or system. */
export const selectExpressSystemValidationErrors = (state: RootState) =>
  selectStakeRule(state)({
    amount: selectCombinedStake(state),
    maxValue: selectMaxBetExpressSystem(state),
    minValue: selectCurrencyMinBet(state),
  });

/** A coupon has to be worth the smallest stake. */
export const selectCouponStakeError = (state: RootState) => {
  const amount = selectCurrentBetAmount(state);
  const isTooSmall = amount !== 0 && amount < selectCurrencyMinBet(state);
  return selectBasketAppliedCoupon(state) && isTooSmall ? EAllBasketErrors.MIN_AMOUNT_MUST_EXCEED : null;
};

/** What is wrong with the one stake field of the slip's footer, or with single bets as a whole. */
export const selectStakeError = (state: RootState) =>
  selectBasketBetTypeTab(state) === EBetTypes.Ordinar
    ? selectCouponStakeError(state)
    : selectExpressSystemValidationErrors(state);

/** A message stands under a stake field. */
export const selectIsStakeWrong = (state: RootState) =>
  selectBasketBetTypeTab(state) === EBetTypes.Ordinar
    ? selectHasOrdinarErrorMessage(state)
    : selectExpressSystemValidationErrors(state) !== null;
