import type { EventProbabilityMarket } from '@/api/models/odds';
import type { EventStatus } from '@/core/wire';
import type { ReferenceEntries } from '../../reference/entries';
import type {
  EventMarketCategory,
  EventProbabilityByMarket,
  EventSides,
  MarketsMap,
  PlayersMap,
} from '../../vocabulary/outcome-types';
import { hasShortName } from '../naming/named-market';
import { getTypeName } from '../naming/type-name';
import { groupByOutcomeTypeId } from '../rules/outcome-order';
import { compareRecords, getChangedList, listCategories, placeMarkets } from './market-records';
import { getEventProbabilityOutcomeNameV2 } from './names';

export interface EventOddsSource {
  eventId: number;
  sportId: number;
  eventStatus: EventStatus;
  eventMarkets: EventProbabilityMarket[];
  eventCompetitors: EventSides;
  marketsMap: MarketsMap;
  playersMap: PlayersMap;
  clientType: string;
}

interface CategoryMarketsSource extends EventOddsSource, Pick<ReferenceEntries, 'categoryMarketInfosMap'> {
  marketCategoriesMap: ReferenceEntries['marketCategories'];
  /** The stored markets of the event, to find out which ones have changed. */
  eventProbabilitiesByMarket?: Record<string, EventProbabilityByMarket>;
  marketCategoriesInfos?: EventMarketCategory[];
}

/**
 * Divides an event's markets among the titled sections of the event's page ("market categories"). Returns only the
 * markets and sections that have changed since the app last stored them.
 */
export const computeEventProbabilitiesByMarketV2 = (source: CategoryMarketsSource) => {
  const { eventId, eventCompetitors, marketsMap, playersMap, clientType } = source;
  const placed = placeMarkets({
    ...source,
    getPlaces: (marketId) =>
      (source.categoryMarketInfosMap[marketId] ?? []).map(({ categoryMarketInfo, marketCategory }) => ({
        info: categoryMarketInfo,
        categoryId: marketCategory.id,
        sportIds: marketCategory.sportIds,
        filters: categoryMarketInfo.parameters,
      })),
    nameOutcomes: (probabilities, info, marketId) => {
      const byType = groupByOutcomeTypeId(probabilities);
      const isShortNamed = hasShortName({ outcomesGroup: info }, clientType);
      return (marketsMap[marketId]?.orderedOutcomeTypes ?? []).flatMap((type) => {
        const typeName = getTypeName(type, eventCompetitors, isShortNamed);
        return (byType.get(type.id) ?? []).map((eventProbability) => ({
          ...eventProbability,
          outcomeTypeData: {
            ...type,
            name: getEventProbabilityOutcomeNameV2({
              eventProbability,
              name: typeName,
              templateId: info.templateId,
              players: playersMap,
            }),
          },
        }));
      });
    },
  });

  const records = placed.map(
    ({ key, marketId, categoryId, info, probabilities }): [string, EventProbabilityByMarket] => [
      key,
      { eventId, marketCategoryId: categoryId, marketId, categoryMarketInfoId: info.id, probabilities },
    ],
  );
  const categories = listCategories(placed, source.marketCategoriesMap).map(
    ({ id, name, markets }): EventMarketCategory => ({
      marketCategoryId: id,
      marketCategoryName: name,
      categoryMarketInfos: markets.map((info) => ({ ...info, title: info.title ?? '' })),
    }),
  );
  return {
    ...compareRecords(source.eventProbabilitiesByMarket, Object.fromEntries(records)),
    changedMarketCategoriesInfos: getChangedList(source.marketCategoriesInfos, categories),
  };
};
