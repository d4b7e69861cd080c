import type { EventProbability } from '@/api/models/odds';
import { configureAppStore } from '@/core/store';
import { EventProbabilityTradingStatus } from '@/core/wire';
import { type EventsState, initialState as events } from '../events/store/state';
import {
  makeSelectEventProbabilityByMarketFiltered,
  selectMarketCategoriesInfosByEventFiltered,
  selectVirtualCategoriesInfos,
} from '../outcomes/selectors/unused-older-records';
import { selectMarketGroupsByEventV3 } from '../outcomes/selectors/unused-selectors';
import { emptyEntries } from '../reference/entries';
import { initialState as reference } from '../reference/slice';

const group = { id: 1, name: 'Goals', categories: [{ marketCategoryId: 7, categoryMarketIds: [71] }] };
const tradingStatus = 'Trading';

const { Suspended, Trading } = EventProbabilityTradingStatus;
const probabilities = [{ tradingStatus: Trading }, { tradingStatus: Suspended }] as EventProbability[];

const stored = {
  ...events,
  eventProbabilitiesByMarket: { entries: { 1: { 'M101---C71': { probabilities } } } },
  marketCategoriesInfosByEvent: {
    entries: {
      1: [
        {
          marketCategoryId: 7,
          marketCategoryName: 'Totals',
          categoryMarketInfos: [
            { id: 71, title: 'Total goals', tradingStatus },
            { id: 72, title: 'Corners' },
          ],
        },
      ],
    },
  },
  virtualCategoriesInfosByEvent: {
    entries: {
      1: [
        {
          categoryId: 7,
          categoryName: 'Totals',
          virtualMarkets: [
            { id: 71, outcomesGroup: { name: 'Total goals' }, tradingStatus },
            { id: 72, outcomesGroup: { name: 'Corners' } },
          ],
        },
      ],
    },
  },
} as unknown as EventsState;

const store = configureAppStore();
store.injectReducer('eventsProvider', () => stored);
store.injectReducer('commonDataProvider', () => ({
  ...reference,
  shownEntries: { ...emptyEntries, marketGroups: { entries: { 1: group }, sortedIds: [1] } },
}));
const state = store.getState();

it.each<[[marketGroupId?: number, searchText?: string, tradingStatus?: 'Trading'], string[]]>([
  [[], ['Total goals', 'Corners']],
  [[1], ['Total goals']],
  [[undefined, 'corn'], ['<span>Corn</span>ers']],
  [[undefined, undefined, 'Trading'], ['Total goals']],
  [[1, 'corn'], []],
])('lists both kinds of categories with the filters %j', (filters, names) => {
  const byMarket = selectMarketCategoriesInfosByEventFiltered(state, 1, ...filters);
  expect(byMarket.flatMap((one) => one.categoryMarketInfos.map(({ title }) => title))).toEqual(names);
  const byVirtualMarket = selectVirtualCategoriesInfos(state, 1, ...filters);
  expect(
    byVirtualMarket.flatMap((one) => one.virtualMarkets.map((market) => market.outcomesGroup.name)),
  ).toEqual(names);
});

it('returns all odds of a market, or only those with a certain status', () => {
  const select = makeSelectEventProbabilityByMarketFiltered();
  expect(select(state, 1, 101, 71)).toBe(probabilities);
  expect(select(state, 1, 101, 71, Suspended)).toEqual([probabilities[1]]);
  expect(select(state, 1, 101, 404)).toBe(select(state, 404, 101, 71));
});

it('lists the market groups that contain markets of the event', () => {
  expect(selectMarketGroupsByEventV3(state, 1)).toEqual([group]);
  expect(selectMarketGroupsByEventV3(state, 2)).toEqual([]);
});
