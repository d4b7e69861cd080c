import { CoreConfiguration, configProviderActions, configProviderReducer, globalConfig } from '@/core/config';
import { configureAppStore } from '@/core/store';
import { MainOutcomeTypes } from '../vocabulary';
import { selectCurrencyMinBet } from './account-currency';
import { emptyEntries, type ReferenceLists } from './entries';
import { selectIsAllCommonDataLoaded } from './loaded-lists';
import {
  getCommonDataEntries,
  selectChildrenSportIds,
  selectClientFilteredProbsMap,
  selectMainOutcomeTypes,
  selectOutcomeTypes,
  selectSports,
  selectSportsList,
  selectTopTagId,
  selectVirtualMarketsInfo,
  selectVMarketIdsByMarket,
} from './selectors';
import { commonDataProviderActions as actions, reducer } from './slice';
import { computeCategoryMarketInfosByMarketCategoriesMap, getTopTagIds } from './unused-indexes';

CoreConfiguration.getInstance({ appConfig: globalConfig });

const list = (...items: object[]) => ({ items }) as never;

const setUp = () => {
  const store = configureAppStore();
  store.injectReducer('commonDataProvider', reducer);
  store.injectReducer('configProvider', configProviderReducer);
  return {
    dispatch: store.dispatch,
    read: <Value>(select: (state: ReturnType<typeof store.getState>) => Value) => select(store.getState()),
    setLists: (entries: Partial<ReferenceLists>) =>
      store.dispatch(actions.setCommonDataEntriesV2({ entries })),
  };
};

const sports = list(
  { id: 105, code: 'Cybersport' },
  { id: 126, genericSportId: 105 },
  { id: 100, genericSportId: null },
);

it("lists sports in the server's order, and the sports that belong to a generic one", () => {
  const { read, setLists } = setUp();
  setLists({ sports });
  expect(read(selectSportsList).map(({ id }) => id)).toEqual([105, 126, 100]);
  expect(read((state) => selectChildrenSportIds(state, 105))).toEqual([126]);
  const none = read((state) => selectChildrenSportIds(state, 100));
  expect(none).toEqual([]);
  expect(read((state) => selectChildrenSportIds(state, 126))).toBe(none);
});

it('uses the first outcome type of a main outcome, and the last record of each type', () => {
  const { read, setLists } = setUp();
  const type = (id: number, code: string, name = '') => ({ id, code, name });
  setLists({
    markets: list(
      { id: 1, orderedOutcomeTypes: [type(11, MainOutcomeTypes.W1), type(12, MainOutcomeTypes.HC1, 'old')] },
      { id: 2, orderedOutcomeTypes: [type(21, MainOutcomeTypes.W1), type(12, MainOutcomeTypes.HC1, 'new')] },
      { id: 3, orderedOutcomeTypes: [type(31, 'P1')] },
    ),
  });
  expect(read(selectMainOutcomeTypes)).toEqual({ [MainOutcomeTypes.W1]: 11, [MainOutcomeTypes.HC1]: 12 });
  expect(read(selectOutcomeTypes)[12]?.name).toBe('new');
  expect(read(selectClientFilteredProbsMap).HANDICAP).toEqual([12, undefined]);
});

it('finds virtual markets by market, and recognises names that are templates', () => {
  const { read, setLists } = setUp();
  const market = (id: number, name: string, outcomeCustomizations?: object[]) => ({
    id,
    filteredBy: { marketId: 1 },
    outcomesGroup: { name },
    outcomeCustomizations,
  });
  setLists({
    virtualCategories: list(
      { id: 5, sportIds: [100], orderedVirtualMarkets: [market(51, 'Half {$half}'), market(52, '{$ half')] },
      { id: 6, sportIds: [], orderedVirtualMarkets: [market(51, '', [{ name: '', shortName: '{$x}' }])] },
    ),
  });
  expect(read(selectVMarketIdsByMarket)).toEqual({ 1: [51, 52, 51] });
  expect(read(selectVirtualMarketsInfo)).toMatchObject({
    51: { vCategoryId: 6, shouldCustomizeGroupName: false, shouldCustomizeOutcomeName: true },
    52: { vCategoryId: 5, shouldCustomizeGroupName: false, shouldCustomizeOutcomeName: false },
  });
  expect(read(getCommonDataEntries).virtualCategories.sortedIds).toEqual([]);
  expect([...(read(getCommonDataEntries).vCategoriesInfo.entries[5]?.sportIds ?? [])]).toEqual([100]);
});

it('keeps a reference list if a response lacks it or contains an empty one', () => {
  const { read, setLists } = setUp();
  setLists({ sports });
  const before = read(selectSports);
  setLists({
    sports: list(),
    entityTags: list({ id: 7, name: 'TOP' }, { id: 3, name: 'TOP' }, { id: 1, name: 'top' }),
  });
  expect(read(selectSports)).toBe(before);
  expect(read(selectTopTagId)).toBe(3);
});

it('shows the old reference lists after a change of language until the new ones arrive', () => {
  const { dispatch, read, setLists } = setUp();
  setLists({ sports });
  dispatch(actions.fetchCommonData());
  expect(read(getCommonDataEntries)).toEqual(emptyEntries);
  expect(read(selectSportsList)).toHaveLength(3);
  setLists({ sports: list({ id: 100 }) });
  expect(read(selectSportsList)).toEqual([{ id: 100 }]);
});

it('reports the reference data as loaded when all lists for the selected computation of outcomes are there', () => {
  const { dispatch, read, setLists } = setUp();
  const one = list({ id: 1, orderedOutcomeTypes: [], orderedMarkets: [], sports: [], currency: { id: 1 } });
  const most = {
    sports: one,
    outcomeCategories: one,
    markets: one,
    currencies: one,
    marketCategories: one,
    marketGroups: one,
    systemCurrencies: one,
    matchPhases: one,
    hotProbabilitiesGroups: one,
  };
  setLists(most);
  expect(read(selectIsAllCommonDataLoaded)).toBe(false);
  setLists({ entityTags: one });
  expect(read(selectIsAllCommonDataLoaded)).toBe(true);
  dispatch(configProviderActions.setConfig({ config: { FEATURE_FLAGS: { NEW_OUTCOMES_ENABLED: true } } }));
  expect(read(selectIsAllCommonDataLoaded)).toBe(false);
  setLists({ virtualCategories: list({ id: 1, orderedVirtualMarkets: [] }) });
  expect(read(selectIsAllCommonDataLoaded)).toBe(true);
});

it("returns the smallest stake in units of the account's currency", () => {
  const store = configureAppStore();
  store.injectReducer('commonDataProvider', reducer);
  const systemCurrencies = list({ currency: { id: 3, symbol: '$' }, min_bet: 50, max_payout: 100000 });
  store.dispatch(actions.setCommonDataEntries({ entries: { systemCurrencies } }));
  expect(selectCurrencyMinBet(store.getState())).toBe(0);
  store.injectReducer('accountProvider', () => ({
    data: { user: {}, defaultAccount: { entry: { currencyId: 3 } } },
  }));
  expect(selectCurrencyMinBet(store.getState())).toBe(0.5);
});

it('finds the markets of a category by their own ids, and tags by several names', () => {
  const market = { id: 51, marketId: 1 };
  const categories = [{ id: 5, orderedMarkets: [market] }] as never;
  expect(computeCategoryMarketInfosByMarketCategoriesMap(categories)).toEqual({ 5: { 51: market } });
  const tags = { 7: { id: 7, name: 'Top' }, 3: { id: 3, name: 'NEW' }, 4: { id: 4, name: 'old' } };
  expect(getTopTagIds(tags, ['TOP', 'NEW'])).toEqual([3, 7]);
});
