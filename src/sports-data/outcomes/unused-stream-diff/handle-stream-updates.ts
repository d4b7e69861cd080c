import type { EventProbability } from '@/api/models/odds';
import { EventProbabilityTradingStatus } from '@/core/wire';
import type { OutcomesDiff } from '../../vocabulary/outcome-types';
import { completeDiff, createDiff } from '../diff/complete-diff';
import { createMarket, describeChange, type MarketFindings } from '../diff/market-change';
import { getOutcomeKey } from '../diff/outcome-key';
import { isShown } from '../diff/shown-probabilities';
import type { OutcomesSource } from '../outcomes-source';

/** The inherited field `eventMarkets` contains only changed markets here, not all markets of the event. */
interface StreamedOddsSource extends OutcomesSource {
  /**
   * The page of an event may divide a market into several parts ("virtual markets"), such as one for each half of the
   * match. Contains the ids of these parts by market id.
   */
  vMarketIdsByMarket: Record<number, number[]>;
}

const sortOdds = (
  odds: EventProbability[],
  vMarketIds: number[],
  source: StreamedOddsSource,
  findings: Map<number, MarketFindings>,
) => {
  const { prevOutcomes, vMarketsInfo } = source;
  const getStored = (id: number, key: string) => prevOutcomes.markets[id]?.outcomesByKey[key];
  for (const fresh of odds) {
    const key = getOutcomeKey(fresh);
    const ownId = fresh.virtualMarketId ?? 0;
    const isPlaced = vMarketsInfo[ownId] !== undefined;
    // A market can consist of several parts ("virtual markets"), such as one for each half of the match. If a live
    // update doesn't say to which part an outcome belongs, use the part in which the outcome is stored.
    const id = isPlaced ? ownId : (vMarketIds.find((candidate) => getStored(candidate, key)) ?? 0);
    const stored = getStored(id, key);
    if (!stored && !isShown(fresh, source)) continue;

    const found = findings.get(id) ?? { moved: {}, added: {}, deleted: [] };
    findings.set(id, found);
    if (!stored) found.added[key] = fresh;
    else if (!isPlaced || fresh.tradingStatus === EventProbabilityTradingStatus.Settled)
      found.deleted.push(key);
    else found.moved[key] = { ...stored, ...fresh };
  }
};

/**
 * @kept Not used by this app, but by other apps that share this code. Returns how new odds in `eventMarkets` change the
 * stored outcomes of an event, or null if nothing changes.
 */
export const handleStreamUpdatesV2 = (source: StreamedOddsSource): OutcomesDiff | null => {
  const diff = createDiff();
  const findings = new Map<number, MarketFindings>();
  for (const { marketId, originalCategoryExcluded, probabilities } of source.eventMarkets) {
    const vMarketIds = source.vMarketIdsByMarket[marketId] ?? [];
    if (originalCategoryExcluded) for (const id of vMarketIds) diff.deletedMarketsIds.add(id);
    else sortOdds(probabilities, vMarketIds, source, findings);
  }

  for (const [id, found] of findings) {
    const info = source.vMarketsInfo[id];
    const market = source.prevOutcomes.markets[id];
    if (!info) continue;
    if (!market) {
      diff.newMarkets[id] = createMarket(found.added, info, source);
      continue;
    }
    const change = describeChange(market, found, info, source);
    if (change?.changedOrder?.length === 0) diff.deletedMarketsIds.add(id);
    else if (change) diff.changedMarkets[id] = change;
  }
  return completeDiff(diff, source);
};
