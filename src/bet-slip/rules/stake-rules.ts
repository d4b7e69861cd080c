import { isAmbiguousAmount } from '@/core/amounts/input';
import { EAllBasketErrors } from '../vocabulary/errors';
import { readStake } from './read-stake';

interface Stake {
  /** The text that the user typed. */
  amount: string;
  /** The stake has no upper limit if this is undefined. */
  maxValue?: number;
  minValue: number;
}

type StakeError =
  | typeof EAllBasketErrors.BETS_PAY_MAX_EXCEEDED
  | typeof EAllBasketErrors.MIN_AMOUNT_MUST_EXCEED
  | typeof EAllBasketErrors.INVALID_AMOUNT;

/** Returns an error if the stake is too high or too low. A stake of 0 is too low, but an empty field is no error. */
const checkStake = ({ amount, maxValue, minValue }: Stake): StakeError | null => {
  const stake = readStake(amount);
  if (maxValue !== undefined && stake > maxValue) return EAllBasketErrors.BETS_PAY_MAX_EXCEEDED;
  return amount !== '' && stake < minValue ? EAllBasketErrors.MIN_AMOUNT_MUST_EXCEED : null;
};

/**
 * Returns an error if the stake is too high or too low. A stake of 0 is no error, and a `maxValue` of 0 means that
 * there is no upper limit.
 */
export const validateBasketAmount = ({ amount, maxValue, minValue }: Stake): StakeError | null => {
  const stake = readStake(amount);
  if (stake && stake < minValue) return EAllBasketErrors.MIN_AMOUNT_MUST_EXCEED;
  return maxValue && stake > maxValue ? EAllBasketErrors.BETS_PAY_MAX_EXCEEDED : null;
};

type Rule = (stake: Stake) => StakeError | null;

const refuseAmbiguous =
  (check: Rule): Rule =>
  (stake) =>
    isAmbiguousAmount(stake.amount) ? EAllBasketErrors.INVALID_AMOUNT : check(stake);

const rule = refuseAmbiguous(checkStake);
const improvedRule = refuseAmbiguous(validateBasketAmount);

/**
 * With the feature flag `BASKET_VALIDATION_IMPROVEMENTS`, a stake of 0 is no error, and an upper limit of 0 is ignored.
 */
export const getStakeRule = (isImproved: boolean) => (isImproved ? improvedRule : rule);
