import type { FilterParameter } from '@/api/models/markets';
import type { EventProbability } from '@/api/models/odds';
import { ParameterOperator, ParameterType } from '@/core/wire';
import { listsToStore } from '../../reference/converters';
import { emptyEntries } from '../../reference/entries';
import type { EventProbabilityOutcome } from '../../vocabulary/outcome-types';
import { OVER, odd, reference, SCORES, TOTAL, UNDER } from '../testing/event';
import { computeEventProbabilitiesByMarketV2, computeEventProbabilitiesByMarketV3 } from '.';

const lineOf = (value: string): FilterParameter[] => [
  { type: ParameterType.Value, value, operator: ParameterOperator.Equal },
];

const entries = {
  ...emptyEntries,
  ...listsToStore({
    marketCategories: {
      items: [
        {
          id: 1,
          name: 'Totals',
          sportIds: [100],
          orderedMarkets: ['2.5', '3.5'].map((value, index) => ({
            id: index + 1,
            marketId: TOTAL,
            parameters: lineOf(value),
            templateId: 'G2Template',
          })),
        },
        {
          id: 2,
          name: 'Of another sport',
          sportIds: [101],
          orderedMarkets: [{ id: 3, marketId: TOTAL, parameters: [], templateId: 'K1Template' }],
        },
      ],
    },
    virtualCategories: {
      items: [
        {
          id: 1,
          name: 'Totals',
          sportIds: [100],
          orderedVirtualMarkets: ['2.5', '3.5'].map((value, index) => ({
            id: index + 1,
            filteredBy: { marketId: TOTAL, parameters: lineOf(value) },
            outcomesGroup: { renderTemplateId: 'G2Template' },
          })),
        },
      ],
    },
  }),
};

const odds = [odd(UNDER, '2.5'), odd(OVER, '2.5'), odd(OVER, '3.5'), odd(SCORES, '7')];

const sourceOf = (probabilities: EventProbability[]) => ({
  ...reference,
  eventCompetitors: { homeCompetitors: [], awayCompetitors: [{ id: 3, name: 'Bolt' }] },
  eventId: 1,
  eventMarkets: [{ marketId: TOTAL, probabilities }],
});

type Compute = (
  probabilities: EventProbability[],
  /** Earlier odds. If given, the result only contains what has changed since then. */
  before?: EventProbability[],
) => {
  changedMarkets: Record<string, { probabilities: EventProbabilityOutcome[] }>;
  deletedMarkets: string[];
  categories?: { id: number }[][];
};

/**
 * Both functions turn odds into outcomes with names. If the flag `NEW_OUTCOMES_STRUCT_ENABLED` is off, the app uses one
 * of them: the first if `NEW_OUTCOMES_ENABLED` is off, the second if it is on.
 */
const generations: Record<string, Compute> = {
  'by market categories': (probabilities, before) => {
    const run = (given: EventProbability[], last?: ReturnType<typeof computeEventProbabilitiesByMarketV2>) =>
      computeEventProbabilitiesByMarketV2({
        ...sourceOf(given),
        marketCategoriesMap: entries.marketCategories,
        categoryMarketInfosMap: entries.categoryMarketInfosMap,
        eventProbabilitiesByMarket: last?.changedMarkets,
        marketCategoriesInfos: last?.changedMarketCategoriesInfos,
      });
    const { changedMarketCategoriesInfos, ...changes } = run(probabilities, before && run(before));
    return {
      ...changes,
      categories: changedMarketCategoriesInfos?.map(({ categoryMarketInfos }) => categoryMarketInfos),
    };
  },
  'by virtual categories': (probabilities, before) => {
    const run = (given: EventProbability[], last?: ReturnType<typeof computeEventProbabilitiesByMarketV3>) =>
      computeEventProbabilitiesByMarketV3({
        ...sourceOf(given),
        virtualCategories: entries.virtualCategories,
        virtualMarketInfosMap: entries.virtualMarketInfosMap,
        eventProbabilitiesByVirtualMarket: last?.changedMarkets,
        virtualCategoriesInfos: last?.changedCategoriesInfos,
      });
    const { changedCategoriesInfos, ...changes } = run(probabilities, before && run(before));
    return { ...changes, categories: changedCategoriesInfos?.map(({ virtualMarkets }) => virtualMarkets) };
  },
};

describe.each(Object.entries(generations))('computing outcomes %s', (_name, compute) => {
  it('returns the outcomes of each market with names, in the right order', () => {
    const { changedMarkets, categories } = compute(odds);
    const names = Object.entries(changedMarkets).map(([key, { probabilities }]) => [
      key,
      ...probabilities.map(({ outcomeTypeData }) => outcomeTypeData.name),
    ]);
    expect(names).toEqual([
      ['M10---C1', 'Over (2.5)', 'Under (2.5)'],
      ['M10---C2', 'Over (3.5)'],
    ]);
    expect(categories).toMatchObject([[{ id: 1, tradingStatus: 'Trading' }, { id: 2 }]]);
  });

  it('names the runner of each outcome in a race', () => {
    const under = odd(UNDER, '2.5');
    const runner = { type: ParameterType.CompetitorId, value: '3' };
    const { changedMarkets } = compute([{ ...under, parameters: [...(under.parameters ?? []), runner] }]);
    expect(changedMarkets['M10---C1']?.probabilities[0]?.outcomeTypeData.name).toBe('Bolt: Under (2.5)');
  });

  it('returns only what has changed', () => {
    const same = { changedMarkets: {}, deletedMarkets: [], categories: undefined };
    expect(compute(odds, odds)).toEqual(same);
    expect(Object.keys(compute([odd(UNDER, '2.5', 3), ...odds.slice(1)], odds).changedMarkets)).toEqual([
      'M10---C1',
    ]);
    expect(compute(odds.slice(0, 2), odds)).toMatchObject({
      changedMarkets: {},
      deletedMarkets: ['M10---C2'],
      categories: [[{ id: 1 }]],
    });
  });
});
