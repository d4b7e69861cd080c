import type { Bet, BetLeg, CouponRecord } from '../types';
import type { NewBet } from './bet-book';

/** The limit for the combined odd of a bet on several outcomes. A higher combined odd is reduced to this value. */
export const HIGHEST_ODD = 2000;
/**
 * No bet pays out more than this amount, whatever its currency. The amount is in hundredths, such as cents. Most
 * currencies have a lower limit.
 */
const LARGEST_WIN = 10_000_000_000;

function combinations<T>(items: readonly T[], size: number): T[][] {
  if (size === 0) return [[]];
  return items
    .slice(0, items.length - size + 1)
    .flatMap((item, index) =>
      combinations(items.slice(index + 1), size - 1).map((others) => [item, ...others]),
    );
}

/** Multiplies the odds of several outcomes. An outcome whose stake is returned counts as 1. */
export const combinedOdd = (legs: readonly BetLeg[]): number =>
  Math.min(
    HIGHEST_ODD,
    legs.reduce((odd, { result, odd: own }) => odd * (result === 'RETURN' ? 1 : own), 1),
  );

/**
 * Rounds an amount of money, given in hundredths of the currency, to a whole number. `toFixed` first removes errors of
 * the computer's arithmetic, such as 0.49999999999999994 instead of 0.5.
 */
export const inWholeHundredths = (sum: number) => Math.round(Number(sum.toFixed(6)));

function couponWin({ coupon }: CouponRecord, stake: number, win: number): number {
  if (coupon.payout_type === 'COUPON_PAYOUT') return stake;
  return Math.min(win, coupon.currency_restrictions[0]?.maxPayout || win);
}

/** Returns whether a bet has won and what it pays, or undefined while this depends on matches that haven't ended. */
export function settle(
  { type, systemSize, stake, fromBonus, coupon, legs }: NewBet,
  largestPayout: number,
): Pick<Bet, 'status' | 'amount'> | undefined {
  if (type !== 'SYSTEM' && legs.some(({ result }) => result === 'LOST')) return { status: 'LOST', amount: 0 };
  if (legs.some(({ result }) => !result)) return undefined;
  if (legs.every(({ result }) => result === 'RETURN')) {
    return { status: 'RETURNED', amount: coupon ? 0 : stake };
  }

  const all = combinations(legs, type === 'SYSTEM' ? systemSize : legs.length);
  const won = all.filter((combination) => combination.every(({ result }) => result !== 'LOST'));
  // A stake paid by the bonus or a coupon isn't paid out with the win.
  const unpaidStake = Number(fromBonus || coupon !== undefined);
  const times = won.reduce((sum, combination) => sum + combinedOdd(combination) - unpaidStake, 0);
  const win = Math.min(inWholeHundredths((stake * times) / all.length), LARGEST_WIN, largestPayout);
  const amount = coupon && win > 0 ? couponWin(coupon, stake, win) : win;
  return { status: amount > 0 ? 'WON' : 'LOST', amount };
}
