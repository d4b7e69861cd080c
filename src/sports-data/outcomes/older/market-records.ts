import type { FilterParameter } from '@/api/models/markets';
import type { EventProbability, EventProbabilityMarket } from '@/api/models/odds';
import { isEqual } from '@/core/utils/is-equal';
import { EventProbabilityTradingStatus, type EventStatus } from '@/core/wire';
import { getEventProbabilityByMarketKey } from '../../vocabulary/lookups';
import type { EventProbabilityOutcome, OutcomesMarketTradingStatus } from '../../vocabulary/outcome-types';
import { passesFilters } from '../rules/parameter-filters';
import { getOutcomesMarketTradingStatus } from '../rules/trading-status';

/** A section on the page of an event ("category") that shows a market or a part of it. */
interface MarketPlace<Info> {
  info: Info & { id: number };
  categoryId: number;
  sportIds: readonly number[];
  filters?: readonly FilterParameter[];
}

interface PlacedMarket<Info> {
  key: string;
  marketId: number;
  categoryId: number;
  info: Info & { id: number; tradingStatus?: OutcomesMarketTradingStatus };
  probabilities: EventProbabilityOutcome[];
}

interface PlacesSource<Info> {
  eventMarkets: readonly EventProbabilityMarket[];
  eventStatus: EventStatus;
  sportId: number;
  getPlaces(marketId: number): MarketPlace<Info>[];
  nameOutcomes(probabilities: EventProbability[], info: Info, marketId: number): EventProbabilityOutcome[];
}

const isOpen = ({ tradingStatus }: EventProbability) =>
  tradingStatus !== EventProbabilityTradingStatus.Settled;

/**
 * Returns each market once for every section of the event's page that shows it. Leaves out markets in which all
 * outcomes are settled.
 */
export const placeMarkets = <Info>(source: PlacesSource<Info>): PlacedMarket<Info>[] =>
  source.eventMarkets.flatMap(({ marketId, probabilities: odds }) =>
    source
      .getPlaces(marketId)
      .filter(({ sportIds }) => sportIds.includes(source.sportId))
      .flatMap(({ info, categoryId, filters }) => {
        const selected = odds.filter((odd) => isOpen(odd) && passesFilters(odd.parameters, filters));
        if (selected.length === 0) return [];
        const probabilities = source.nameOutcomes(selected, info, marketId);
        const tradingStatus = getOutcomesMarketTradingStatus({
          outcomes: probabilities,
          eventStatus: source.eventStatus,
        });
        const key = getEventProbabilityByMarketKey({ marketId, categoryMarketInfoId: info.id });
        return { key, marketId, categoryId, info: { ...info, tradingStatus }, probabilities };
      }),
  );

interface ListedCategories {
  sortedIds: readonly number[];
  entries: Record<number, { name: string; orderedMarketsIds: number[] }>;
}

/**
 * Returns the sections on the event's page ("categories") that contain markets. Sections and markets are in the
 * server's order.
 */
export const listCategories = <Info>(
  placed: readonly PlacedMarket<Info>[],
  { sortedIds, entries }: ListedCategories,
) =>
  sortedIds.flatMap((id) => {
    const category = entries[id];
    const infos = new Map(
      placed.filter(({ categoryId }) => categoryId === id).map(({ info }) => [info.id, info]),
    );
    if (!category || infos.size === 0) return [];
    return {
      id,
      name: category.name ?? '',
      markets: category.orderedMarketsIds.flatMap((marketId) => infos.get(marketId) ?? []),
    };
  });

/**
 * Compares the new markets of an event (`records`) with the previous ones. Returns only the differences, so that the
 * app doesn't redraw unchanged markets.
 */
export const compareRecords = <MarketRecord>(
  previous: Record<string, MarketRecord> | undefined,
  records: Record<string, MarketRecord>,
) => ({
  changedMarkets: Object.fromEntries(
    Object.entries(records).filter(([key, record]) => !isEqual(record, previous?.[key])),
  ),
  deletedMarkets: Object.keys(previous ?? {}).filter((key) => !records[key]),
});

/** Returns the list if it differs from the previous one, otherwise undefined. */
export const getChangedList = <Item>(previous: readonly Item[] | undefined, list: Item[]) =>
  isEqual(previous ?? [], list) ? undefined : list;
