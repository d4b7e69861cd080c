import { MAX_WIN_SUM } from '../vocabulary/limits';

/**
 * An amount as the server pays it out. Halves go up, also those that binary numbers keep a little too small: 50.1 at
 * odds of 1.55 is 77.66, not 77.65.
 */
export const toWholeHundredths = (amount: number) => Math.round(Number((amount * 100).toFixed(6))) / 100;

/** What the app promises: never more than the currency's largest payout, which is 0 while it isn't known. */
export const capWin = (win: number, largestPayout: number) =>
  Math.min(toWholeHundredths(win), largestPayout || MAX_WIN_SUM, MAX_WIN_SUM);
