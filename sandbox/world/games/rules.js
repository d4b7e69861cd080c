// The world decides by these rules, and so do the pages for play money.

/** All rounds together pay back this much of their stakes. */
const PAID_BACK = 0.95;
const HIGHEST_ODDS = 100;
const LONGEST_FLIGHT = 60_000;
const NUMBERS = 20;

/** The up to so many lowest of the 20 numbers that one can bet on. */
export const CHOICES = [10, 5, 2];

/**
 * The highest odds that a round pays. For fair odds it would be 2 or more in half of all rounds.
 * @param {number} luck From 0 up to 1.
 */
export const reachOf = (luck) => Math.min(HIGHEST_ODDS, PAID_BACK / (1 - luck));

/** @param {number} odds */
const inHundredths = (odds) => Math.floor(odds * 100 + 1e-6) / 100;

/** @param {number} time Milliseconds since the start. */
export const oddsInFlight = (time) => inHundredths(HIGHEST_ODDS ** (time / LONGEST_FLIGHT));

/** Where a flight breaks off. @param {number} reach */
export const lastOdds = (reach) => inHundredths(Math.max(1, reach));

/** How long a flight takes, in milliseconds. @param {number} reach */
export const flightTime = (reach) => (Math.log(Math.max(1, reach)) / Math.log(HIGHEST_ODDS)) * LONGEST_FLIGHT;

/** Of a bet that a number up to `choice` is drawn. @param {number} choice */
export const oddsOfChoice = (choice) => inHundredths((PAID_BACK * NUMBERS) / choice);

/** One of the 20 numbers: the higher the odds that a round pays, the lower it is. @param {number} reach */
export const numberDrawn = (reach) => Math.min(NUMBERS, Math.ceil((PAID_BACK * NUMBERS) / reach - 1e-6));
