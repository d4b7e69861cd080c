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

/**
 * The sum of the stakes of all single bets. Skips outcomes that were removed from the bet slip, because their stakes
 * may still be stored.
 */
export const selectOrdinarTotalAmount = createSelector(
  [selectBasketOutcomes, selectOrdinarOutcomesAmounts],
  (outcomes, amounts) => sumAmounts(outcomes.map(({ id }) => readStake(amounts[id]))),
);

/** Returns the typed stake of an accumulator or a system, or an empty text for single bets. */
export const selectCombinedStake = (state: RootState): string =>
  ({ Ordinar: () => '', Express: selectExpressOutcomeValue, System: selectSystemAmount })[
    selectBasketBetTypeTab(state)
  ](state);

/** Returns the amount that "Place bet" would stake, for example in euros, not in cents. */
export const selectCurrentBetAmount = (state: RootState): number =>
  selectBasketBetTypeTab(state) === EBetTypes.Ordinar
    ? selectOrdinarTotalAmount(state)
    : readStake(selectCombinedStake(state));

export const selectAvailableAmount = (state: RootState) =>
  selectBasketBonusWallet(state) ? selectAccountBonus(state) : selectAccountBalance(state);

export const selectBasketBalanceError = (state: RootState) => {
  if (selectBasketAppliedCoupon(state)) return null;
  // An unknown balance (NaN) doesn't prevent a bet.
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
  /** Undefined if the stake is valid. */
  message?: TextKey;
}

/**
 * Checks the stake of each single bet, for example whether it is too high. Returns the stakes by outcome id, with an
 * error `message` for each invalid one.
 */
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

/** Returns the error message to show below the stake field of an outcome. */
export const selectOrdinarErrorMessage = (state: RootState, outcomeId: string) =>
  selectOrdinarOutcomeErrors(state)[outcomeId]?.message;

export const selectHasOrdinarErrorMessage = createSelector([selectOrdinarOutcomeErrors], (checks) =>
  Object.values(checks).some((check) => !!check?.message),
);

/** Returns what is wrong with the stake of an accumulator or a system. */
export const selectExpressSystemValidationErrors = (state: RootState) =>
  selectStakeRule(state)({
    amount: selectCombinedStake(state),
    maxValue: selectMaxBetExpressSystem(state),
    minValue: selectCurrencyMinBet(state),
  });

/** Returns an error if the user pays for the bet with a coupon that is worth less than the smallest stake. */
export const selectCouponStakeError = (state: RootState) => {
  const amount = selectCurrentBetAmount(state);
  const isTooSmall = amount !== 0 && amount < selectCurrencyMinBet(state);
  return selectBasketAppliedCoupon(state) && isTooSmall ? EAllBasketErrors.MIN_AMOUNT_MUST_EXCEED : null;
};

/**
 * Returns the error of the stake of an accumulator or a system. For single bets, only returns an error if a coupon pays
 * for the bet and is worth less than the smallest stake. `selectOrdinarOutcomeErrors` checks the typed stakes.
 */
export const selectStakeError = (state: RootState) =>
  selectBasketBetTypeTab(state) === EBetTypes.Ordinar
    ? selectCouponStakeError(state)
    : selectExpressSystemValidationErrors(state);

/** Whether an error is shown below a stake field. */
export const selectIsStakeWrong = (state: RootState) =>
  selectBasketBetTypeTab(state) === EBetTypes.Ordinar
    ? selectHasOrdinarErrorMessage(state)
    : selectExpressSystemValidationErrors(state) !== null;
