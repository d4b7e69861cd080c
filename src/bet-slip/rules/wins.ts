import { MAX_WIN_SUM } from '../vocabulary/limits';

/**
 * Rounds an amount to hundredths as the server does. Halves are rounded up, even if the binary number is slightly too
 * small: 50.1 at odds of 1.55 gives 77.66, not 77.65.
 */
export const toWholeHundredths = (amount: number) => Math.round(Number((amount * 100).toFixed(6))) / 100;

/**
 * Limits a win to the largest payout of the currency. `largestPayout` is 0 until it is loaded, and only `MAX_WIN_SUM`
 * limits the win until then.
 */
export const capWin = (win: number, largestPayout: number) =>
  Math.min(toWholeHundredths(win), largestPayout || MAX_WIN_SUM, MAX_WIN_SUM);
