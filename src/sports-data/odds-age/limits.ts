/**
 * Odds on an open page are disabled when they are older than this. The page requests odds every two to five seconds, so
 * this limit allows for a server that takes up to six seconds per response.
 */
export const MAX_ODDS_AGE_MS = 12_000;

/**
 * Odds that are older than this are disabled when a page opens, when the device wakes up and after a failed request. They
 * stay disabled until the next response.
 */
export const MAX_ODDS_AGE_AFTER_PAUSE_MS = 5000;
