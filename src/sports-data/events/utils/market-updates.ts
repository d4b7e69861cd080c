import type { EventProbabilities, EventProbability, EventProbabilityMarket } from '@/api/models/odds';
import { EventProbabilityTradingStatus } from '@/core/wire';

interface MarketsUpdate {
  /** A message of an update stream: whole markets, but only those that changed. */
  newProbabilities: Pick<EventProbabilities, 'markets'>;
  /** An event may have had no odds so far. */
  prevProbabilities?: Pick<EventProbabilities, 'markets'> | null;
}

const isTrading = ({ tradingStatus }: EventProbability) =>
  tradingStatus === EventProbabilityTradingStatus.Trading;

/** Stored odds of an outcome type that the message doesn't name stay. */
const mergeWith =
  (reduceStored: (odds: EventProbability[]) => EventProbability[]) =>
  ({ newProbabilities, prevProbabilities }: MarketsUpdate): EventProbabilityMarket[] => {
    const storedMarkets = prevProbabilities?.markets ?? [];
    const stored = new Map(storedMarkets.map((market) => [market.marketId, market]));
    const named = new Set(newProbabilities.markets.map(({ marketId }) => marketId));

    const updated = newProbabilities.markets
      .filter(({ originalCategoryExcluded }) => !originalCategoryExcluded)
      .map((market) => {
        const before = stored.get(market.marketId);
        if (!before) return market;
        const types = new Set(market.probabilities.map(({ outcomeTypeId }) => outcomeTypeId));
        const kept = reduceStored(before.probabilities).filter(
          ({ outcomeTypeId }) => !types.has(outcomeTypeId),
        );
        return { ...market, probabilities: [...market.probabilities.filter(isTrading), ...kept] };
      });
    return [...storedMarkets.filter(({ marketId }) => !named.has(marketId)), ...updated];
  };

export const getEventMarketsProbabilities = mergeWith((odds) => odds);

/** Knows one line of a market only. */
export const getEventMarketsProbabilitiesDeprecated = mergeWith((odds) =>
  Object.values(Object.fromEntries(odds.map((odd) => [odd.outcomeTypeId, odd]))),
);
