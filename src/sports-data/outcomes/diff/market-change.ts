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
  /** Outcomes whose odd or status has changed. Their names stay the same. */
  moved: Outcomes;
  /** Outcomes that weren't stored before. They don't have names yet. */
  added: Probabilities;
  deleted: string[];
  /**
   * The keys of all outcomes, such as "101:PARAMETER_VALUE:2.5", in the server's order. Missing if the server has sent
   * only the changed outcomes.
   */
  listed?: string[];
}

const hasEntries = (record: object) => Object.keys(record).length > 0;

/** Puts outcomes in the server's order. An outcome that was removed and added again thus gets its old position. */
const inOrder = (outcomes: Outcomes, keys: readonly string[]): Outcomes => {
  const listed = keys.flatMap((key) => (outcomes[key] ? [[key, outcomes[key]]] : []));
  return { ...Object.fromEntries(listed), ...outcomes };
};

/**
 * Returns how new odds from the server change the outcomes of a market, or undefined if they change nothing. Sorts the
 * outcomes only if some were added or deleted, because sorting is slow.
 */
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
