import type { EventProbabilityMarket } from '@/api/models/odds';
import { type EventStatus, ParameterType } from '@/core/wire';
import type { ReferenceEntries } from '../../reference/entries';
import type {
  EventMarketCategory,
  EventProbabilityByMarket,
  EventSides,
  MarketsMap,
  PlayersMap,
} from '../../vocabulary/outcome-types';
import { getParametersView } from '../name-templates/views';
import { hasShortName } from '../naming/named-market';
import { getTypeName } from '../naming/type-name';
import { groupByOutcomeTypeId } from '../rules/outcome-order';
import { scoreOf, transformParamValue } from '../rules/parameter-texts';
import { compareRecords, getChangedList, listCategories, placeMarkets } from './market-records';

/** Returns the name of an outcome, such as "Over 2.5". */
const getEventProbabilityOutcomeNameV2 = ({
  values,
  name,
  templateId,
  players,
}: {
  /** The values of the outcome's parameters by type. */
  values: Record<string, string>;
  /** The name without the number, such as "Over" for "Over 2.5". */
  name: string;
  templateId: string;
  players: PlayersMap;
}): string => {
  const { HomeScore, AwayScore, Value, GoalsRange, PlayerId } = ParameterType;
  if (HomeScore in values && AwayScore in values)
    return scoreOf(values[HomeScore] ?? '', values[AwayScore] ?? '');
  if (Value in values) return `${name} ${transformParamValue(values[Value] ?? '', templateId)}`;
  if (GoalsRange in values) return values[GoalsRange] ?? '';
  if (PlayerId in values) return players[values[PlayerId] ?? '']?.name ?? '';
  return name;
};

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
      return (marketsMap[marketId]?.orderedOutcomeTypes ?? []).flatMap((type) =>
        (byType.get(type.id) ?? []).map((eventProbability) => {
          const values = getParametersView(eventProbability.parameters);
          const name = getEventProbabilityOutcomeNameV2({
            values,
            name: getTypeName(type, eventCompetitors, isShortNamed, values),
            templateId: info.templateId,
            players: playersMap,
          });
          return { ...eventProbability, outcomeTypeData: { ...type, name } };
        }),
      );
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
