/**
 * Odds on a visible page are disabled when they are older than this. The page requests new odds every two to five
 * seconds, and a slow server may take up to six seconds to respond.
 */
export const MAX_ODDS_AGE_MS = 12_000;

/**
 * When a page opens, when the device wakes up and after a failed request, odds that are older than this are disabled
 * until the next response. At other times, the longer `MAX_ODDS_AGE_MS` applies.
 */
export const MAX_ODDS_AGE_AFTER_PAUSE_MS = 5000;
