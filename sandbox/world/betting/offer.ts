import type { Match } from '../match';
import type { Programme } from '../programme';
import { chance } from '../random';
import { outcomeCategoryId } from '../reference/markets';
import { systemCurrencies } from '../reference/money';
import type { BetLeg, Choice, EventProbability } from '../types';

const MINUTE = 60_000;
/** The largest stake as a multiple of the smallest one: for odds up to 2, 3, 5, 11, 21, 41, 101, 201, and above. */
const LIMITS = [2000, 1000, 500, 200, 100, 50, 20, 10, 5];

/** Finds matches as they are now, or as they were at an earlier time. */
export type Matches = Pick<Programme, 'match'>;

/** An outcome with its current odd, and its match. */
export interface Offer {
  match: Match;
  probability: EventProbability;
}

/**
 * Returns the current odd of an outcome, and whether it can be bet on. If the match no longer offers the outcome,
 * returns its last known odd `last`, with the status "settled" if the match is over, and otherwise "suspended".
 */
export function offerOf(matches: Matches, choice: Choice, last?: EventProbability): Offer | undefined {
  const match = matches.match(choice.eventId);
  const probability = match?.offer(choice);
  if (match && probability) return { match, probability };
  const tradingStatus = match?.over ? 'PROBABILITY_SETTLED' : 'PROBABILITY_SUSPENDED';
  return match && last && { match, probability: { ...last, tradingStatus } };
}

/** True while the outcome can't be bet on, and running bets on it can't be cashed out. */
export const isStopped = (offer: Offer | undefined) =>
  offer?.match.status === 'EVENT_SUSPENDED' || offer?.probability.tradingStatus !== 'PROBABILITY_TRADING';

export function legOf({ match, probability }: Offer): BetLeg {
  const { eventId, outcomeTypeId, virtualMarketId, parameters, odd } = probability;
  return {
    ...{ eventId, outcomeTypeId, virtualMarketId, parameters, odd },
    outcomeCategoryId: outcomeCategoryId(outcomeTypeId),
    live: match.live,
  };
}

export const termsOf = (currencyId: number) => {
  const terms = systemCurrencies.find(({ currency }) => currency.id === currencyId);
  if (!terms) throw new Error(`There is no currency ${currencyId}.`);
  return terms;
};

/**
 * Returns the largest stake, in hundredths of the currency. The limit is lower for high odds. At random times, it is
 * also reduced for ten minutes.
 */
export function largestStake({ match, probability }: Offer, currencyId: number, now: number): number {
  const smallest = termsOf(currencyId).min_bet;
  const { id, startsAt } = match.fixture;
  const period = Math.floor((now - startsAt) / (10 * MINUTE));
  const isCareful = chance(id, probability.outcomeTypeId, period) < 0.15;
  const fitting = LIMITS.findIndex((limit) => limit * (probability.odd - 1) <= 2000);
  return smallest * (LIMITS[fitting + Number(isCareful)] ?? 5);
}
