import type { Event } from '@/api/models/events';
import type { EventProbabilities, EventProbabilityMarket } from '@/api/models/odds';
import { isEqual } from '@/core/utils/is-equal';

// Most answers repeat what is stored. What is equal stays the same object, so that nothing is drawn again for it.

/** The fresh record with the stored value in every field that is equal; when all are, the stored record itself. */
export const keepEqualFields = <Item extends object>(stored: Item | undefined, fresh: Item): Item => {
  if (!stored) return fresh;
  const kept = { ...fresh };
  const names = Object.keys(fresh) as (keyof Item)[];
  let isChanged = names.length !== Object.keys(stored).length;
  for (const name of names) {
    if (isEqual(stored[name], fresh[name])) kept[name] = stored[name];
    else isChanged = true;
  }
  return isChanged ? kept : stored;
};

/** The fresh record with all that the store was told since it held `known`. */
export const keepNews = <Item extends object>(fresh: Item, known?: Item, stored?: Item): Item => {
  if (!stored || stored === known) return fresh;
  const kept = { ...fresh };
  for (const name of Object.keys(stored) as (keyof Item)[]) {
    if (stored[name] !== known?.[name]) kept[name] = stored[name];
  }
  return kept;
};

const mergeMarket = (stored: EventProbabilityMarket, fresh: EventProbabilityMarket) => {
  const probabilities = fresh.probabilities.map((odd, place) => {
    const before = stored.probabilities[place];
    return before && isEqual(before, odd) ? before : odd;
  });
  return keepEqualFields(stored, { ...fresh, probabilities });
};

/** In milliseconds. No answer is later: what is still older then comes from a server whose clock was set back. */
const LONGEST_DELAY = 10_000;

const arrivals = new WeakMap<EventProbabilities, number>();

/** For odds that answers may be late for. */
export const noteArrival = (odds: EventProbabilities) => {
  if (!arrivals.has(odds)) arrivals.set(odds, Date.now());
  return odds;
};

/** Answers and streams overtake each other: what is older than the stored odds says nothing new. */
const isOvertaken = (stored: EventProbabilities, { timestamp }: EventProbabilities) =>
  (timestamp ?? Number.POSITIVE_INFINITY) < (stored.timestamp ?? Number.NEGATIVE_INFINITY) &&
  Date.now() - (arrivals.get(stored) ?? 0) < LONGEST_DELAY;

let moments = 0;

/** Tells what came first where the server doesn't. Counted, as the device's clock may be set back. */
export const nextMoment = () => ++moments;

/** The moment that odds are sure to be no older than: an answer was asked for then, a message came. */
const knownSince = new WeakMap<EventProbabilities, number>();

/** For odds that a message has changed. */
export const noteMessage = (odds: EventProbabilities) => {
  knownSince.set(odds, nextMoment());
  return noteArrival(odds);
};

/** For an answer's events, which were asked for at that moment. */
export const noteQuestion = (events: readonly Event[], moment: number) => {
  for (const { probabilities } of events) if (probabilities) knownSince.set(probabilities, moment);
};

const isLate = (stored: EventProbabilities, fresh: EventProbabilities, moment = knownSince.get(fresh)) => {
  const haveTimes = stored.timestamp !== undefined && fresh.timestamp !== undefined;
  if (haveTimes) return isOvertaken(stored, fresh);
  return (moment ?? Number.POSITIVE_INFINITY) < (knownSince.get(stored) ?? 0);
};

export const getLatestOdds = (
  stored: EventProbabilities | undefined,
  fresh: EventProbabilities,
  moment: number,
) => {
  if (stored && isLate(stored, fresh, moment)) return stored;
  knownSince.set(fresh, moment);
  return noteArrival(fresh);
};

/** Markets keep their places, whatever order they come in. */
const mergeOdds = (stored: EventProbabilities, fresh: EventProbabilities): EventProbabilities => {
  if (isLate(stored, fresh)) return stored;
  const freshMarkets = new Map(fresh.markets.map((market) => [market.marketId, market]));
  const merged = stored.markets.flatMap((market) => {
    const update = freshMarkets.get(market.marketId);
    freshMarkets.delete(market.marketId);
    return update ? mergeMarket(market, update) : [];
  });
  return { ...fresh, markets: [...merged, ...freshMarkets.values()] };
};

export const mergeEvent = (stored: Event | undefined, fresh: Event): Event => {
  if (stored === fresh) return stored;
  const probabilities =
    stored?.probabilities && fresh.probabilities
      ? mergeOdds(stored.probabilities, fresh.probabilities)
      : fresh.probabilities;
  if (probabilities) noteArrival(probabilities);
  const merged = { ...fresh, probabilities };
  // A match that has a score doesn't lose it: without one it would stand at 0:0.
  if (stored?.statistics) merged.statistics ??= stored.statistics;
  const event = keepEqualFields(stored, merged);
  const moment = fresh.probabilities && knownSince.get(fresh.probabilities);
  if (moment && probabilities !== stored?.probabilities) noteQuestion([event], moment);
  return event;
};
