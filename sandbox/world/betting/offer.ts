import type { Match } from '../match';
import type { Programme } from '../programme';
import { chance } from '../random';
import { outcomeCategoryId } from '../reference/markets';
import { systemCurrencies } from '../reference/money';
import type { BetLeg, Choice, EventProbability } from '../types';

const MINUTE = 60_000;
/** By how much the largest stake exceeds the smallest: at odds of 2, at 3, and so on down. */
const LIMITS = [2000, 1000, 500, 200, 100, 50, 20, 10, 5];

/** Where matches are found: as they stand now, or as they stood once. */
export type Matches = Pick<Programme, 'match'>;

/** An outcome as it stands. */
export interface Offer {
  match: Match;
  probability: EventProbability;
}

/** `last` is how the outcome was seen last: lines come and go with the score, and a basket keeps them. */
export function offerOf(matches: Matches, choice: Choice, last?: EventProbability): Offer | undefined {
  const match = matches.match(choice.eventId);
  const probability = match?.offer(choice);
  if (match && probability) return { match, probability };
  const tradingStatus = match?.over ? 'PROBABILITY_SETTLED' : 'PROBABILITY_SUSPENDED';
  return match && last && { match, probability: { ...last, tradingStatus } };
}

/** No bet is taken on it, or sold with it, for now or for good. */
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

/** Less for high odds, and now and then the house is more careful. In hundredths. */
export function largestStake({ match, probability }: Offer, currencyId: number, now: number): number {
  const smallest = termsOf(currencyId).min_bet;
  const { id, startsAt } = match.fixture;
  const mood = Math.floor((now - startsAt) / (10 * MINUTE));
  const isCareful = chance(id, probability.outcomeTypeId, mood) < 0.15;
  const fitting = LIMITS.findIndex((limit) => limit * (probability.odd - 1) <= 2000);
  return smallest * (LIMITS[fitting + Number(isCareful)] ?? 5);
}
