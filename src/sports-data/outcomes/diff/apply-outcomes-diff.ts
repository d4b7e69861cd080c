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
 * Every market and outcome that the diff doesn't name stays the same object, so that nothing is drawn for it.
 * A reducer passes the stored outcomes themselves (`original`), never a draft of them.
 */
export const applyOutcomesDiff = (outcomes: EventOutcomes | undefined, diff: OutcomesDiff): EventOutcomes => {
  const markets = { ...outcomes?.markets, ...diff.newMarkets };
  for (const [id, change] of Object.entries(diff.changedMarkets)) {
    const market = markets[Number(id)];
    if (market) markets[Number(id)] = changeMarket(market, change);
  }
  for (const id of diff.deletedMarketsIds) delete markets[id];

  const categories = diff.changedCategories ?? outcomes?.categories ?? [];
  // The store would freeze every single outcome, unless it finds the whole frozen.
  return Object.freeze({ categories, markets, ...(diff.origin && { origin: diff.origin }) });
};
