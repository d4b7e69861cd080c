import type { EventProbability } from '@/api/models/odds';
import { EventProbabilityTradingStatus, EventStatus, ParameterType } from '@/core/wire';
import type { VirtualMarketInfo } from '../../vocabulary/outcome-types';
import type { OutcomesSource } from '../outcomes-source';

const [TOTALS, SCORERS] = [1, 2];
export const [TOTAL, WINNER, SCORER] = [10, 11, 20];

const market = (
  id: number,
  vCategoryId: number,
  group: Partial<VirtualMarketInfo['outcomesGroup']> = {},
) => ({
  id,
  vCategoryId,
  filteredBy: { marketId: id },
  outcomesGroup: { renderTemplateId: 'G2Template', ...group },
  shouldCustomizeGroupName: false,
  shouldCustomizeOutcomeName: false,
});

const types = (marketId: number, ...names: string[]) => ({
  id: marketId,
  orderedOutcomeTypes: names.map((name, index) => ({
    id: marketId * 10 + index,
    code: name,
    name,
    marketId,
  })),
});

/**
 * Test data for the page of an event. One section shows the total and the winner of the match, another one the scorers.
 * Kim is the only player whose name is known.
 */
export const reference: Omit<OutcomesSource, 'prevOutcomes' | 'eventMarkets'> = {
  eventStatus: EventStatus.Trading,
  sportId: 100,
  clientType: 'native-ios',
  eventCompetitors: { homeCompetitors: [], awayCompetitors: [] },
  marketsMap: {
    [TOTAL]: types(TOTAL, 'Over', 'Under'),
    [WINNER]: types(WINNER, 'Home', 'Away'),
    [SCORER]: types(SCORER, 'Scorer'),
  },
  vMarketsInfo: {
    [TOTAL]: market(TOTAL, TOTALS, {
      orderedBy: {
        outcomeTypeOrderedBy: {
          schema: 'CommonOutcomeTypeOrders',
          items: [{ parameterType: ParameterType.Value, direction: 'ASC' }],
        },
      },
    }),
    [WINNER]: market(WINNER, TOTALS),
    [SCORER]: market(SCORER, SCORERS),
  },
  vCategoriesInfo: {
    [TOTALS]: {
      id: TOTALS,
      name: 'Totals',
      sportIds: new Set([100]),
      orderedVirtualMarketIds: [WINNER, TOTAL],
    },
    [SCORERS]: { id: SCORERS, name: 'Scorers', sportIds: new Set([100]), orderedVirtualMarketIds: [SCORER] },
  },
  vCategoriesSortedIds: [SCORERS, TOTALS],
  playersMap: { 7: { id: 7, name: 'Kim' } },
};

export const odd = (
  outcomeTypeId: number,
  value: string | null,
  price = 2,
  tradingStatus: EventProbabilityTradingStatus = EventProbabilityTradingStatus.Trading,
): EventProbability => ({
  eventId: 1,
  outcomeTypeId,
  virtualMarketId: Math.floor(outcomeTypeId / 10),
  parameters:
    value === null
      ? []
      : [{ type: outcomeTypeId >= 200 ? ParameterType.PlayerId : ParameterType.Value, value }],
  odd: price,
  tradingStatus,
});

/** Ids of outcome types. Without its last digit, each is the id of its market. */
export const [HOME, OVER, UNDER, SCORES] = [110, 100, 101, 200];
