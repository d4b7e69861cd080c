// The rules of the crash game and of the lottery, which draws one of 20 numbers. The simulated server uses them for
// rounds with real stakes, and browsers load this file, too, for rounds with play money.

/** The share of all stakes that games pay back on average. */
const PAID_BACK = 0.95;
const HIGHEST_ODDS = 100;
const LONGEST_FLIGHT = 60_000;
const NUMBERS = 20;

/** The bets on offer in the lottery. A bet on 5 wins if one of the numbers 1 to 5 is drawn. */
export const CHOICES = [10, 5, 2];

/**
 * Returns the highest odds that a bet can win in a round of the crash game or of the lottery. In half of the rounds,
 * these odds are 1.9 or more.
 * @param {number} luck A random number from 0 up to 1.
 */
export const reachOf = (luck) => Math.min(HIGHEST_ODDS, PAID_BACK / (1 - luck));

/** @param {number} odds */
const inHundredths = (odds) => Math.floor(odds * 100 + 1e-6) / 100;

/**
 * Returns the odds at which a player of the crash game can cash out at this time.
 * @param {number} time Milliseconds since the start of the round.
 */
export const oddsInFlight = (time) => inHundredths(HIGHEST_ODDS ** (time / LONGEST_FLIGHT));

/**
 * Returns the odds that the crash game shows when a round is over: `reach` without the digits after hundredths, but at
 * least 1.
 * @param {number} reach The highest odds that the round pays.
 */
export const lastOdds = (reach) => inHundredths(Math.max(1, reach));

/**
 * Returns how long a round of the crash game takes, in milliseconds.
 * @param {number} reach The highest odds that the round pays.
 */
export const flightTime = (reach) => (Math.log(Math.max(1, reach)) / Math.log(HIGHEST_ODDS)) * LONGEST_FLIGHT;

/**
 * Returns the odds of a bet that the drawn number is at most `choice`.
 * @param {number} choice
 */
export const oddsOfChoice = (choice) => inHundredths((PAID_BACK * NUMBERS) / choice);

/**
 * Returns the number that the lottery draws, from 1 to 20. The lower the number, the more bets win: a bet on 5 wins if
 * the number is at most 5.
 * @param {number} reach The highest odds that the round pays.
 */
export const numberDrawn = (reach) => Math.min(NUMBERS, Math.ceil((PAID_BACK * NUMBERS) / reach - 1e-6));
