/** The most that the app ever promises for a bet. */
export const MAX_WIN_SUM = 100_000_000;

/** The most that one combination of a system counts for in what the app promises. */
export const MAX_EXPRESS_RATE = 2000;

/** Caps an accumulator's total odd unless the server tells another cap. */
export const DEFAULT_MAX_BET_EXPRESS_COEF = 2000;

/** Milliseconds between two reads of the basket. */
export const GET_BASKET_POLLING_INTERVAL = 5000;
