import type {
  EventOutcomes,
  OutcomesDiff,
  OutcomesMarket,
  OutcomesMarketChange,
} from '../../vocabulary/outcome-types';

const changeMarket = (market: OutcomesMarket, change: OutcomesMarketChange): OutcomesMarket => {
  const outcomesByKey = { ...market.outcomesByKey, ...change.changedOutcomes };
  for (const key of change.deletedOutcomesKeys ?? []) delete outcomesByKey[key];
  return {
    ...market,
    outcomesByKey,
    outcomesOrder: change.changedOrder ?? market.outcomesOrder,
    tradingStatus: change.statusChanged ? change.changedTradingStatus : market.tradingStatus,
  };
};

/**
 * Returns the outcomes of an event after the changes in `diff`. Unchanged markets and outcomes stay the same objects,
 * so that they don't re-render. In a reducer, pass `original(outcomes)` instead of Immer's draft, because parts of a
 * draft can't be read after the reducer has ended.
 */
export const applyOutcomesDiff = (outcomes: EventOutcomes | undefined, diff: OutcomesDiff): EventOutcomes => {
  const markets = { ...outcomes?.markets, ...diff.newMarkets };
  for (const [id, change] of Object.entries(diff.changedMarkets)) {
    const market = markets[Number(id)];
    if (market) markets[Number(id)] = changeMarket(market, change);
  }
  for (const id of diff.deletedMarketsIds) delete markets[id];

  const categories = diff.changedCategories ?? outcomes?.categories ?? [];
  // The store would freeze every single outcome in this object, which takes long. Freeze only the object itself,
  // because the store skips frozen objects.
  return Object.freeze({ categories, markets, ...(diff.origin && { origin: diff.origin }) });
};
