import type { Event } from '@/api/models/events';
import type { EventProbabilities, EventProbabilityMarket } from '@/api/models/odds';
import { isEqual } from '@/core/utils/is-equal';

// Most responses repeat what is already stored. The functions below keep stored objects if they are equal, because new
// objects would re-render everything that shows them.

/**
 * Returns `fresh`, but keeps the stored value of each field that hasn't changed. If no field has changed, returns the
 * stored object itself.
 */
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

/**
 * Tells for each field of an event whether the server's lists of events contain it. Use false if only the response for
 * a single event contains the field. Its stored value then stays when a list arrives.
 */
const IS_IN_LISTS: Record<keyof Event, boolean> = {
  id: true,
  eventDate: true,
  live: true,
  status: true,
  tournament: true,
  competitors: true,
  homeCompetitorIds: true,
  eventType: true,
  probabilities: true,
  outcomesCount: true,
  statistics: true,
  basicStatistics: true,
  sources: true,
  linkedEvents: true,
  top: true,
  tags: true,
  comment: true,
  comments: true,
  groupId: true,
  statusUpdatedAt: true,
  excluded: true,
  onlyOrdinar: true,
};
const FIELDS_OUTSIDE_LISTS = Object.entries(IS_IN_LISTS).flatMap(([name, isInLists]) =>
  isInLists ? [] : name,
);

/** Completes an event from a list: fields that the server's lists leave out keep their stored values. */
export const keepFieldsOutsideLists = (
  stored: Event | undefined,
  listed: Event,
  names = FIELDS_OUTSIDE_LISTS,
): Event => {
  if (!stored || names.length === 0) return listed;
  return {
    ...Object.fromEntries(Object.entries(stored).filter(([name]) => names.includes(name))),
    ...listed,
  };
};

const mergeMarket = (stored: EventProbabilityMarket, fresh: EventProbabilityMarket) => {
  const probabilities = fresh.probabilities.map((odd, index) => {
    const before = stored.probabilities[index];
    return before && isEqual(before, odd) ? before : odd;
  });
  return keepEqualFields(stored, { ...fresh, probabilities });
};

/**
 * Merges newly received odds into the stored ones. Markets keep their positions, even if the server sends them in
 * another order.
 */
const mergeOdds = (stored: EventProbabilities, fresh: EventProbabilities): EventProbabilities => {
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
  const merged = { ...fresh, probabilities };
  // Keep the last score if a response has none, because the screen would otherwise show 0:0.
  if (stored?.statistics) merged.statistics ??= stored.statistics;
  return keepEqualFields(stored, merged);
};
