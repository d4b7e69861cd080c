import { MAX_WIN_SUM } from '../vocabulary/limits';

/**
 * An amount as the server pays it out. Halves go up, also those that binary numbers keep a little too small: 50.1 at
 * odds of 1.55 is 77.66, not 77.65.
 */
export const toWholeHundredths = (amount: number) => Math.round(Number((amount * 100).toFixed(6))) / 100;

/** What the app promises at most. */
export const capWin = (win: number) => Math.min(toWholeHundredths(win), MAX_WIN_SUM);
