/** Undefined, because phones never repeat a bet by themselves. They can wait longer for the server's response. */
export const QUICK_BET_TIMEOUT_MS: number | undefined = undefined;
