/** The app never shows a greater possible win than this, whatever the currency. */
export const MAX_WIN_SUM = 100_000_000;

/**
 * When the app calculates the possible win of a system bet, such as "2 of 3", it limits the odd of each combination to
 * this value.
 */
export const MAX_EXPRESS_RATE = 2000;

/** The highest total odds that an accumulator can have, unless the server sends another limit. */
export const DEFAULT_MAX_BET_EXPRESS_COEF = 2000;

/** Milliseconds between two requests for the content of the bet slip. */
export const GET_BASKET_POLLING_INTERVAL = 5000;
