import { ApiManager } from '@/api';
import { configProviderActions, configProviderReducer, type FeatureFlags, globalConfig } from '@/core/config';
import { configureAppStore } from '@/core/store';
import { reducer as languages } from '@/localization/languages/slice';
import { commonDataProviderActions, reducer as reference } from '../reference/slice';
import {
  selectSportsCountersList,
  selectSportsCountersListV2,
  selectTournamentCountByKeyAndId,
} from './selectors';
import { sportCountersProviderActions as actions, reducer } from './slice';
import { sportCountersProviderSaga } from './workflow';

const api = {
  getLiveSportsCounters: jest.fn(),
  getLineSportsCounters: jest.fn(),
  getEventCounters: jest.fn(),
};

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(ApiManager, 'getApi').mockReturnValue(api as never);
});

const setUp = (flags: FeatureFlags = {}) => {
  const store = configureAppStore();
  store.injectReducer('configProvider', configProviderReducer);
  store.injectReducer('languagesProvider', languages);
  store.injectReducer('commonDataProvider', reference);
  store.injectReducer('sportCountersProvider', reducer);
  const FEATURE_FLAGS = { ...globalConfig.FEATURE_FLAGS, ...flags };
  store.dispatch(configProviderActions.setConfig({ config: { FEATURE_FLAGS } }));
  const sports = { items: [105, 100, 101].map((id) => ({ id, code: '', name: '' })) };
  store.dispatch(commonDataProviderActions.setCommonDataEntries({ entries: { sports } }));
  store.injectSaga('sportCountersProvider', sportCountersProviderSaga);
  return {
    dispatch: async (action: Parameters<typeof store.dispatch>[0]) => {
      store.dispatch(action);
      await new Promise(process.nextTick);
    },
    state: store.getState,
    counted: () => selectSportsCountersList(store.getState(), 'live').map(({ id, count }) => [id, count]),
  };
};

const counters = (...counts: [id: number, count: number][]) => counts.map(([id, count]) => ({ id, count }));

it('lists sports with events in the order of the sports, and only updates the list if counts change', async () => {
  const { counted, dispatch, state } = setUp();
  api.getLiveSportsCounters.mockImplementation(async () => ({
    data: { items: counters([100, 12], [999, 1], [101, 0], [105, 3]) },
  }));
  await dispatch(actions.fetchLiveSportCounters({}));
  expect(api.getLiveSportsCounters.mock.calls[0][0]).toEqual({ aggregateByGeneric: true });
  expect(counted()).toEqual([
    [105, 3],
    [100, 12],
  ]);
  const list = selectSportsCountersList(state(), 'live');
  await dispatch(actions.fetchLiveSportCounters({}));
  expect(selectSportsCountersList(state(), 'live')).toBe(list);

  api.getLiveSportsCounters.mockRejectedValue(new Error('down'));
  await dispatch(actions.fetchLiveSportCounters({}));
  expect(counted()).toHaveLength(2);
  expect(state().sportCountersProvider.live.fetchItems).toMatchObject({
    loading: false,
    error: { title: 'down' },
  });
});

it('stores the counts of the newer endpoint separately for each list, including those of tournaments', async () => {
  const { dispatch, state } = setUp({ NEW_COUNTERS_ENDPOINT: true });
  api.getEventCounters.mockResolvedValue({
    data: { bySport: counters([100, 5]), byTournament: counters([7, 0], [8, 5]) },
  });
  await dispatch(actions.fetchSportCounters({ key: 'line', reqData: { hasLineOutcomes: true } }));
  expect(api.getEventCounters.mock.calls[0][0]).toMatchObject({
    live: false,
    statuses: ['OPEN', 'PLANNING', 'SUSPENDED', 'TRADING'],
    scheduledFrom: expect.any(String),
    hasLineOutcomes: true,
    includeSubsports: true,
    aggregateByGeneric: true,
  });
  expect(selectSportsCountersListV2(state(), 'line').map(({ id }) => id)).toEqual([100]);
  expect(selectSportsCountersListV2(state(), 'live')).toEqual([]);
  const counts = [7, 8, 9].map((id) => selectTournamentCountByKeyAndId(state(), 'line', id));
  expect(counts).toEqual([0, 5, null]);
});

it('requests the counts from the endpoint that the flag selects', async () => {
  const { dispatch } = setUp();
  for (const key of ['line', 'calendar'] as const)
    await dispatch(actions.fetchSportCounters({ key, reqData: {} }));
  const asked = [api.getLineSportsCounters, api.getLiveSportsCounters, api.getEventCounters];
  expect(asked.map(({ mock }) => mock.calls.length)).toEqual([1, 0, 0]);
});
