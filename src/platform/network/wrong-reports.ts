/**
 * After the user has returned to the app, the phone's reports about its connection may be outdated for this long.
 */
export const WRONG_REPORTS_MS = 10_000;

/** While a phone seems to be offline, the app always checks its connection after the same time. */
export const LONGEST_INTERVAL_MS = 1000;

/** Always true, because phones only report their connection asynchronously. */
export const seemsConnected = () => true;

/** Always false, because phones correct a wrong report by themselves. In browsers, this sends a request. */
export const isHostReachable = async () => false;
