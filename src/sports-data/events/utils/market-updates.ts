import type { EventProbabilities, EventProbability, EventProbabilityMarket } from '@/api/models/odds';
import { toIdsMap } from '@/core/store';
import { EventProbabilityTradingStatus } from '@/core/wire';
import { getOutcomeKey } from '../../outcomes/diff/outcome-key';

interface MarketsUpdate {
  /** The markets that the server has sent because something in them has changed, such as an odd. */
  newProbabilities: Pick<EventProbabilities, 'markets'>;
  /** The stored markets. Missing if no odds are stored for the event. */
  prevProbabilities?: Pick<EventProbabilities, 'markets'> | null;
}

const isTrading = ({ tradingStatus }: EventProbability) =>
  tradingStatus === EventProbabilityTradingStatus.Trading;

type StoredOdds = (marketId: number) => readonly EventProbability[] | undefined;

/**
 * Creates a function that updates the stored markets with those that the server has sent. If the server has sent only
 * the "over" odds of a market, its stored "under" odds stay.
 */
const mergeWith =
  (indexStored: (markets: readonly EventProbabilityMarket[]) => StoredOdds) =>
  ({ newProbabilities, prevProbabilities }: MarketsUpdate): EventProbabilityMarket[] => {
    const storedMarkets = prevProbabilities?.markets ?? [];
    const findOdds = indexStored(storedMarkets);
    const named = new Set(newProbabilities.markets.map(({ marketId }) => marketId));

    const updated = newProbabilities.markets
      .filter(({ originalCategoryExcluded }) => !originalCategoryExcluded)
      .map((market) => {
        const before = findOdds(market.marketId);
        if (!before) return market;
        const types = new Set(market.probabilities.map(({ outcomeTypeId }) => outcomeTypeId));
        const kept = before.filter(({ outcomeTypeId }) => !types.has(outcomeTypeId));
        return { ...market, probabilities: [...market.probabilities.filter(isTrading), ...kept] };
      });
    return [...storedMarkets.filter(({ marketId }) => !named.has(marketId)), ...updated];
  };

export const getEventMarketsProbabilities = mergeWith((markets) => {
  const odds = new Map(markets.map(({ marketId, probabilities }) => [marketId, probabilities]));
  return (marketId) => odds.get(marketId);
});

/**
 * Returns the markets by id, each with its odds by the id of their outcome type, such as "over". If a market has
 * several odds of one type, such as over 2.5 and over 3.5, only the last one is kept.
 */
export const getMarketsProbabilitiesDictionaryDeprecated = ({
  markets,
}: {
  markets: readonly EventProbabilityMarket[];
}) =>
  toIdsMap(
    markets.map((market) => ({ ...market, probabilities: toIdsMap(market.probabilities, 'outcomeTypeId') })),
    'marketId',
  );

/**
 * The older version of `getEventMarketsProbabilities`. If a stored market has several odds of one outcome type, such as
 * "over 2.5" and "over 3.5", only the last one is kept.
 */
export const getEventMarketsProbabilitiesDeprecated = mergeWith((markets) => {
  const stored = getMarketsProbabilitiesDictionaryDeprecated({ markets });
  return (marketId) => {
    const market = stored[marketId];
    return market && Object.values(market.probabilities);
  };
});

/** The same outcome can stand in several parts of the event's page ("virtual markets"). Each of them has its own key. */
const getPlace = (odd: EventProbability) => `${odd.virtualMarketId} ${getOutcomeKey(odd)}`;

interface ChangedOdds extends MarketsUpdate {
  /** The virtual markets that the app knows, by id. */
  vMarketsInfo?: Record<number, unknown>;
}

/**
 * Merges the odds in a message from an event's stream into the stored ones. The message contains only changed odds, so
 * all others stay. If an odd has no known virtual market, it replaces all stored odds of the same outcome, because the
 * page would otherwise offer an old one.
 */
export const mergeChangedOdds = ({ newProbabilities, prevProbabilities, vMarketsInfo = {} }: ChangedOdds) => {
  const markets = new Map(prevProbabilities?.markets.map((market) => [market.marketId, market]));
  for (const market of newProbabilities.markets) {
    const unplaced = market.probabilities.filter((odd) => !vMarketsInfo[odd.virtualMarketId ?? 0]);
    const replaced = new Set(unplaced.map(getOutcomeKey));
    const stored = markets.get(market.marketId)?.probabilities ?? [];
    const odds = [...stored.filter((odd) => !replaced.has(getOutcomeKey(odd))), ...market.probabilities];
    const latest = new Map(odds.map((odd) => [getPlace(odd), odd]));
    markets.set(market.marketId, { ...market, probabilities: [...latest.values()] });
    if (market.originalCategoryExcluded) markets.delete(market.marketId);
  }
  return [...markets.values()];
};
