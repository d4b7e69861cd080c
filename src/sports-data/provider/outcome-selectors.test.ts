import type { MarketGroupDefinition } from '@/api/models/markets';
import type { EventProbability } from '@/api/models/odds';
import { configureAppStore } from '@/core/store';
import { EventProbabilityTradingStatus } from '@/core/wire';
import { initialState as eventsInitialState } from '../events/store/state';
import { applyOutcomesDiff, computeOutcomesDiff } from '../outcomes/diff';
import { EMPTY_OUTCOMES } from '../outcomes/empty-outcomes';
import {
  makeMarketOutcomesSelector,
  selectMarketGroupsByEventV4,
  selectOutcomes,
  selectOutcomesCategoriesFiltered,
} from '../outcomes/selectors';
import { HOME, OVER, odd, reference, SCORER, SCORES, TOTAL, UNDER, WINNER } from '../outcomes/testing/event';
import { emptyEntries } from '../reference/entries';
import { initialState } from '../reference/slice';
import type { EventOutcomes, VirtualMarketInfo } from '../vocabulary/outcome-types';

const groups: MarketGroupDefinition[] = [
  { id: 1, name: 'Scorers', categories: [{ marketCategoryId: 2, categoryMarketIds: [SCORER, 99] }] },
  { id: 2, name: 'Of other categories', categories: [{ marketCategoryId: 3, categoryMarketIds: [SCORER] }] },
];

const named = (id: number, name: string): VirtualMarketInfo => {
  const info = reference.vMarketsInfo[id] as VirtualMarketInfo;
  return { ...info, outcomesGroup: { ...info.outcomesGroup, name } };
};

const shownEntries = {
  ...emptyEntries,
  vCategoriesInfo: { entries: reference.vCategoriesInfo, sortedIds: reference.vCategoriesSortedIds },
  vMarketsInfo: {
    [WINNER]: named(WINNER, 'Winner'),
    [TOTAL]: named(TOTAL, '{$competitor1} to total (all)'),
    [SCORER]: named(SCORER, 'Kim'),
  },
  marketGroups: { entries: { 1: groups[0], 2: groups[1] }, sortedIds: [2, 1] },
};

const compute = (prevOutcomes: EventOutcomes, probabilities: EventProbability[]) => {
  const diff = computeOutcomesDiff({
    ...reference,
    prevOutcomes,
    eventMarkets: [{ marketId: 1, probabilities }],
  });
  return diff ? applyOutcomesDiff(prevOutcomes, diff) : prevOutcomes;
};

const odds = [odd(OVER, '3.5'), odd(OVER, '2.5'), odd(UNDER, '2.5'), odd(HOME, null), odd(SCORES, '7')];
const outcomes = compute(EMPTY_OUTCOMES, odds);

const stateOf = (eventOutcomes: EventOutcomes) => {
  const store = configureAppStore();
  store.injectReducer('commonDataProvider', () => ({ ...initialState, shownEntries }));
  store.injectReducer('eventsProvider', () => ({ ...eventsInitialState, outcomes: { 1: eventOutcomes } }));
  return store.getState();
};
const state = stateOf(outcomes);

type Filters = [marketGroupId?: number, searchText?: string, tradingStatus?: 'Trading'];

const list = (...filters: Filters) =>
  selectOutcomesCategoriesFiltered(state, 1, ...filters).map(({ vCategoryName, vMarkets }) => [
    vCategoryName,
    ...vMarkets.map(({ outcomesGroup }) => outcomesGroup.name),
  ]);

const scorers = ['Scorers', 'Kim'];
const totals = ['Totals', 'Winner', '{$competitor1} to total (all)'];

it.each<[Filters, string[][]]>([
  [[], [scorers, totals]],
  [[1], [scorers]],
  [[2], []],
  [[404], [scorers, totals]],
  [[undefined, 'scorers '], [['<span>Scorers</span>', 'Kim']]],
  [[undefined, 'SCORE'], [['<span>Score</span>rs', 'Kim']]],
  [[undefined, 'to'], [['<span>To</span>tals', 'Winner', '{$competitor1} to total (all)']]],
  [[undefined, 'to total'], [['Totals', '{$competitor1} <span>to total</span> (all)']]],
  [[undefined, 'competitor'], []],
  [
    [undefined, '?!'],
    [scorers, totals],
  ],
])('lists the right categories with the filters %j', (filters, expected) => {
  expect(list(...filters)).toEqual(expected);
});

it('returns the same object until its content changes', () => {
  const selectWinner = makeMarketOutcomesSelector();
  const selectTotals = makeMarketOutcomesSelector();
  const later = stateOf(compute(outcomes, [odd(OVER, '3.5', 9), ...odds.slice(1)]));
  expect(selectWinner(later, 1, WINNER)).toBe(selectWinner(state, 1, WINNER));
  expect(selectTotals(later, 1, TOTAL)).not.toBe(selectTotals(state, 1, TOTAL));
  expect(selectOutcomesCategoriesFiltered(later, 1)).toBe(selectOutcomesCategoriesFiltered(state, 1));
});

it('returns all outcomes of a market in order, or only those with a certain status', () => {
  const select = makeMarketOutcomesSelector();
  const values = select(state, 1, TOTAL).map(({ parameters }) => parameters?.[0]?.value);
  expect(values).toEqual(['2.5', '3.5', '2.5']);
  expect(select(state, 1, TOTAL, EventProbabilityTradingStatus.Suspended)).toEqual([]);
  expect(select(state, 1, 404)).toEqual([]);
});

it('lists the market groups that contain markets of the event', () => {
  expect(selectMarketGroupsByEventV4(state, 1)).toEqual([groups[0]]);
  expect(selectMarketGroupsByEventV4(state, 2)).toEqual([]);
  expect(selectOutcomes(state, 2)).toBe(EMPTY_OUTCOMES);
});
