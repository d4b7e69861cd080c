import type { EventProbabilities, EventProbability, EventProbabilityMarket } from '@/api/models/odds';
import { toIdsMap } from '@/core/store';
import { EventProbabilityTradingStatus } from '@/core/wire';
import { getOutcomeKey } from '../../outcomes/diff/outcome-key';

interface MarketsUpdate {
  /** A message of an update stream: whole markets, but only those that changed. */
  newProbabilities: Pick<EventProbabilities, 'markets'>;
  /** An event may have had no odds so far. */
  prevProbabilities?: Pick<EventProbabilities, 'markets'> | null;
}

const isTrading = ({ tradingStatus }: EventProbability) =>
  tradingStatus === EventProbabilityTradingStatus.Trading;

/** Gives a stored market's odds by its id. */
type StoredOdds = (marketId: number) => readonly EventProbability[] | undefined;

/** Stored odds of an outcome type that the message doesn't name stay. */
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

/** Markets by id, with one odd for each outcome type. */
export const getMarketsProbabilitiesDictionaryDeprecated = ({
  markets,
}: {
  markets: readonly EventProbabilityMarket[];
}) =>
  toIdsMap(
    markets.map((market) => ({ ...market, probabilities: toIdsMap(market.probabilities, 'outcomeTypeId') })),
    'marketId',
  );

/** Knows one line of a market only. */
export const getEventMarketsProbabilitiesDeprecated = mergeWith((markets) => {
  const stored = getMarketsProbabilitiesDictionaryDeprecated({ markets });
  return (marketId) => {
    const market = stored[marketId];
    return market && Object.values(market.probabilities);
  };
});

/** For an event's own stream: a message names only the odds that changed, and all others of the market stay. */
export const mergeChangedOdds = ({ newProbabilities, prevProbabilities }: MarketsUpdate) => {
  const markets = new Map(prevProbabilities?.markets.map((market) => [market.marketId, market]));
  for (const market of newProbabilities.markets) {
    const odds = [...(markets.get(market.marketId)?.probabilities ?? []), ...market.probabilities];
    const latest = new Map(odds.map((odd) => [getOutcomeKey(odd), odd]));
    markets.set(market.marketId, { ...market, probabilities: [...latest.values()] });
    if (market.originalCategoryExcluded) markets.delete(market.marketId);
  }
  return [...markets.values()];
};
