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
 * Applies a diff to the outcomes of an event. All other markets and outcomes stay the same objects, so that they don't
 * re-render. Reducers pass the original outcomes, not a draft.
 */
export const applyOutcomesDiff = (outcomes: EventOutcomes | undefined, diff: OutcomesDiff): EventOutcomes => {
  const markets = { ...outcomes?.markets, ...diff.newMarkets };
  for (const [id, change] of Object.entries(diff.changedMarkets)) {
    const market = markets[Number(id)];
    if (market) markets[Number(id)] = changeMarket(market, change);
  }
  for (const id of diff.deletedMarketsIds) delete markets[id];

  const categories = diff.changedCategories ?? outcomes?.categories ?? [];
  // Freeze only the outermost object. The store skips objects that are already frozen, and would otherwise spend time
  // on freezing every single outcome.
  return Object.freeze({ categories, markets, ...(diff.origin && { origin: diff.origin }) });
};
