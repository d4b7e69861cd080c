import type { EventStatus } from '@/core/wire';
import type { OutcomesMarket, OutcomesMarketChange, VirtualMarketInfo } from '../../vocabulary/outcome-types';
import type { NamingSource } from '../outcomes-source';
import { getOutcomesMarketTradingStatus } from '../rules/trading-status';
import {
  getOrderedOutcomeKeys,
  mapProbabilitiesToOutcomes,
  type Outcomes,
  type Probabilities,
} from './market-outcomes';

type MarketSource = NamingSource & { eventStatus: EventStatus };

export interface MarketFindings {
  /** Outcomes with another odd or status, under the names they have. */
  moved: Outcomes;
  /** Outcomes still to be named. */
  added: Probabilities;
  deleted: string[];
  /** All keys as the server lists them, where it tells the whole market. */
  listed?: string[];
}

const hasEntries = (record: object) => Object.keys(record).length > 0;

/** Where the market has no rule for it, an outcome that comes back takes its place among the others again. */
const inOrder = (outcomes: Outcomes, keys: readonly string[]): Outcomes => {
  const listed = keys.flatMap((key) => (outcomes[key] ? [[key, outcomes[key]]] : []));
  return { ...Object.fromEntries(listed), ...outcomes };
};

/** Nothing when the market stays as it is. Naming and ordering, which cost most, are for outcomes that come or go. */
export const describeChange = (
  market: OutcomesMarket,
  { moved, added, deleted, listed = [] }: MarketFindings,
  info: VirtualMarketInfo,
  source: MarketSource,
): OutcomesMarketChange | undefined => {
  const named = hasEntries(added) ? mapProbabilitiesToOutcomes(added, info, source) : {};
  const isReordered = deleted.length > 0 || hasEntries(named);
  if (!isReordered && !hasEntries(moved)) return undefined;

  const changedOutcomes = { ...moved, ...named };
  const outcomes = { ...market.outcomesByKey, ...changedOutcomes };
  for (const key of deleted) delete outcomes[key];
  const tradingStatus = getOutcomesMarketTradingStatus({
    outcomes: Object.values(outcomes),
    eventStatus: source.eventStatus,
  });
  const statusChanged = tradingStatus !== market.tradingStatus;

  return {
    changedOutcomes,
    statusChanged,
    ...(statusChanged && { changedTradingStatus: tradingStatus }),
    ...(isReordered && {
      changedOrder: getOrderedOutcomeKeys(inOrder(outcomes, listed), info, source.marketsMap),
    }),
    ...(deleted.length > 0 && { deletedOutcomesKeys: new Set(deleted) }),
  };
};

export const createMarket = (
  probabilities: Probabilities,
  info: VirtualMarketInfo,
  source: MarketSource,
): OutcomesMarket => {
  const outcomesByKey = mapProbabilitiesToOutcomes(probabilities, info, source);
  return {
    vMarketId: info.id,
    vCategoryId: info.vCategoryId,
    outcomesByKey,
    outcomesOrder: getOrderedOutcomeKeys(outcomesByKey, info, source.marketsMap),
    tradingStatus: getOutcomesMarketTradingStatus({
      outcomes: Object.values(outcomesByKey),
      eventStatus: source.eventStatus,
    }),
  };
};
