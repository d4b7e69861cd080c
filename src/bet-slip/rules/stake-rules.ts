import { isAmbiguousAmount } from '@/core/amounts/input';
import { EAllBasketErrors } from '../vocabulary/errors';
import { readStake } from './read-stake';

interface Stake {
  /** As typed. */
  amount: string;
  /** None if absent. */
  maxValue?: number;
  minValue: number;
}

type StakeError =
  | typeof EAllBasketErrors.BETS_PAY_MAX_EXCEEDED
  | typeof EAllBasketErrors.MIN_AMOUNT_MUST_EXCEED
  | typeof EAllBasketErrors.INVALID_AMOUNT;

/** Any typed amount has to reach the smallest stake, 0 too. */
const checkStake = ({ amount, maxValue, minValue }: Stake): StakeError | null => {
  const stake = readStake(amount);
  if (maxValue !== undefined && stake > maxValue) return EAllBasketErrors.BETS_PAY_MAX_EXCEEDED;
  return amount !== '' && stake < minValue ? EAllBasketErrors.MIN_AMOUNT_MUST_EXCEED : null;
};

/** A 0 counts as nothing typed, and a limit of 0 as none. */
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

/** The newer rule comes with `BASKET_VALIDATION_IMPROVEMENTS`. */
export const getStakeRule = (isImproved: boolean) => (isImproved ? improvedRule : rule);
