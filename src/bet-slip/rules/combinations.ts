import { MAX_EXPRESS_RATE } from '../vocabulary/limits';
import { toWholeHundredths } from './wins';

/** Systems with more combinations aren't offered, such as "5 of 10" with its 252 combinations. */
export const MAX_COMBINATION_COUNT = 100;

const multiplyRange = (from: number, to: number) => {
  let product = 1;
  for (let factor = from; factor <= to; factor++) product *= factor;
  return product;
};

/** Returns the number of ways to choose `size` of `count` outcomes. */
export const getCombinationsCount = (count: number, size: number): number => {
  const others = count - size;
  return multiplyRange(Math.max(size, others) + 1, count) / multiplyRange(1, Math.min(size, others));
};

/** Returns every choice of `size` items. For example, 2 of A, B and C gives AB, AC and BC. */
export const getCombinations = <Item>(items: readonly Item[], size: number): Item[][] => {
  if (size === 0) return [[]];
  if (size > items.length) return [];
  return items.flatMap((first, index) =>
    getCombinations(items.slice(index + 1), size - 1).map((others) => [first, ...others]),
  );
};

interface PricedOutcome {
  probability: { odd: number };
}

/**
 * Returns what a system bet pays if all outcomes win. For example, "2 of 3" splits the stake into three bets on two
 * outcomes each. The odd of such a bet is at most `MAX_EXPRESS_RATE`.
 */
export const getSystemMaxWinSum = (
  size: number,
  stake: number,
  outcomes: readonly PricedOutcome[],
): number => {
  if (!size) return 0;
  const odds = getCombinations(outcomes, size).map((combination) =>
    combination.reduce((product, { probability }) => product * probability.odd, 1),
  );
  const sum = odds.reduce((total, odd) => total + Math.min(odd, MAX_EXPRESS_RATE) * (stake / odds.length), 0);
  return toWholeHundredths(sum);
};

/**
 * Returns the systems that are offered for `count` outcomes. For example, 4 outcomes can be combined as "2 of 4" and "3
 * of 4", so the result is 2 and 3.
 */
export const getSystemSizes = (count: number): number[] =>
  Array.from({ length: Math.max(0, count - 2) }, (_, index) => index + 2).filter(
    (size) => getCombinationsCount(count, size) <= MAX_COMBINATION_COUNT,
  );
