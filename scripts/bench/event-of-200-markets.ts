import type { OutcomesGroup } from '@/api/models/markets';
import type { EventProbabilityMarket } from '@/api/models/odds';
import { EventProbabilityTradingStatus, EventStatus, OrderDirection, ParameterType } from '@/core/wire';
import type { OutcomesSource } from '@/sports-data/outcomes/outcomes-source';

const LINES = 5;

const count = (length: number) => Array.from({ length }, (_, index) => index + 1);
const byId = <Item extends { id: number }>(items: Item[]): Record<number, Item> =>
  Object.fromEntries(items.map((item) => [item.id, item]));

const marketIds = count(200).map((index) => 500 + index * 7);
const categoryIds = count(20);
const getTypeIds = (marketId: number) => [marketId * 10 + 1, marketId * 10 + 2];
const hasLines = (marketId: number) => marketId % 2 === 0;

/**
 * Creates the odds of an event with 200 markets. Each call returns new objects, as each response of the server does.
 */
export const createOdds = (): EventProbabilityMarket[] =>
  JSON.parse(
    JSON.stringify(
      marketIds.map((marketId) => ({
        marketId,
        probabilities: count(hasLines(marketId) ? LINES : 1).flatMap((line) =>
          getTypeIds(marketId).map((outcomeTypeId) => ({
            eventId: 1,
            outcomeTypeId,
            virtualMarketId: marketId,
            parameters: hasLines(marketId) ? [{ type: ParameterType.Value, value: `${line}.5` }] : [],
            odd: 1.5 + line / 4,
            tradingStatus: EventProbabilityTradingStatus.Trading,
            suspended: false,
          })),
        ),
      })),
    ),
  );

const byValue: OutcomesGroup['orderedBy'] = {
  outcomeTypeOrderedBy: {
    schema: 'CommonOutcomeTypeOrders',
    items: [{ parameterType: ParameterType.Value, direction: OrderDirection.Asc }],
  },
};

/**
 * In every fifth market, the names of the outcomes contain placeholders, for example for the name of the first team.
 */
const getNames = (marketId: number) =>
  marketId % 5
    ? { shouldCustomizeOutcomeName: false }
    : {
        shouldCustomizeOutcomeName: true,
        outcomeCustomizations: [{ filteredBy: {}, name: '{$competitor1}: {$outcomeTypeName}' }],
      };

export const reference: Omit<OutcomesSource, 'prevOutcomes' | 'eventMarkets'> = {
  eventStatus: EventStatus.Trading,
  sportId: 100,
  clientType: 'default',
  eventCompetitors: {
    homeCompetitors: [{ id: 1, name: 'Harbour City' }],
    awayCompetitors: [{ id: 2, name: 'Northfield' }],
  },
  playersMap: {},
  marketsMap: byId(
    marketIds.map((id) => ({
      id,
      orderedOutcomeTypes: getTypeIds(id).map((typeId) => ({
        id: typeId,
        code: String(typeId),
        name: `Total ${typeId}`,
        marketId: id,
      })),
    })),
  ),
  vCategoriesSortedIds: categoryIds,
  vCategoriesInfo: byId(
    categoryIds.map((id) => ({
      id,
      name: `Category ${id}`,
      sportIds: new Set([100]),
      orderedVirtualMarketIds: marketIds.filter((marketId) => marketId % categoryIds.length === id - 1),
    })),
  ),
  vMarketsInfo: byId(
    marketIds.map((id) => ({
      id,
      vCategoryId: (id % categoryIds.length) + 1,
      filteredBy: { marketId: id },
      outcomesGroup: { name: `Market ${id}`, renderTemplateId: 'G2Template', orderedBy: byValue },
      shouldCustomizeGroupName: false,
      ...getNames(id),
    })),
  ),
};
