import { ApiManager } from '@/api';
import type { EventResult } from '@/api/models/results';
import { configProviderActions, configProviderReducer, globalConfig } from '@/core/config';
import { configureAppStore, type RootState, toIdsArray } from '@/core/store';
import { reducer as languages } from '@/localization/languages/slice';
import { commonDataProviderActions, reducer as reference } from '@/sports-data/reference/slice';
import { groupResultsBySportAndTournament } from '../grouping';
import { selectResultCountersIdsList, selectResultsBySportAndTournament } from './selectors';
import { resultsProviderActions as actions, FOOTBALL, reducer } from './slice';
import {
  getEventResultsById,
  selectFetchPaginationResults,
  selectFilterExpandedEventsStat,
  selectFilterExpandedTournamentsStat,
  selectHasMoreResults,
  selectLinkedResultEventsBy,
  selectResultsBySportIdAndByTournamentId,
  selectResultsPaginationKey,
} from './unused-selectors';
import { resultsProviderSaga } from './workflow';

const TENNIS = 101;
const ESPORTS = 105;
const E_FOOTBALL = 126;

const api = {
  getEventResults: jest.fn(),
  getEventResultsV2: jest.fn(),
  getResultSportsCounters: jest.fn(),
  getEventResultCounters: jest.fn(),
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 4, 16, 10) });
  jest.resetAllMocks();
  jest.spyOn(ApiManager, 'getApi').mockReturnValue(api as never);
});
afterEach(() => jest.useRealTimers());

const result = (id: number, tournamentId: number, name = '', sportId = FOOTBALL): EventResult => ({
  id,
  eventDate: '2026-05-16T12:00:00Z',
  completionStatus: id % 2 === 0 ? 'LIVE' : 'ENDED',
  tournament: { id: tournamentId, name: '', sportId },
  competitors: [{ id: 0, name }],
});

const setUp = (flags = {}) => {
  const { dispatch, getState, injectReducer, injectSaga } = configureAppStore();
  injectReducer('configProvider', configProviderReducer);
  injectReducer('languagesProvider', languages);
  injectReducer('commonDataProvider', reference);
  injectReducer('resultsProvider', reducer);
  const config = { ...globalConfig, FEATURE_FLAGS: { ...globalConfig.FEATURE_FLAGS, ...flags } };
  dispatch(configProviderActions.setConfig({ config }));
  const items = [ESPORTS, E_FOOTBALL].map((id) => ({ id, code: '', name: '', genericSportId: ESPORTS }));
  dispatch(commonDataProviderActions.setCommonDataEntries({ entries: { sports: { items } } }));
  injectSaga('resultsProvider', resultsProviderSaga);
  const select = <Value>(selector: (state: RootState) => Value) => selector(getState() as RootState);
  return {
    dispatch,
    select,
    receiveResponses: () => jest.advanceTimersByTimeAsync(20),
    shown: () =>
      select(selectResultsBySportIdAndByTournamentId).map(({ tournament, events }) => [
        tournament.id,
        ...toIdsArray(events),
      ]),
  };
};

it('filters the results of the current sport by championship, live status and search text', () => {
  const { dispatch, shown } = setUp();
  const results = [result(1, 300, 'Split'), result(2, 20), result(3, 20, 'Split'), result(4, 7, '', TENNIS)];
  dispatch(actions.fetchResultsSuccess({ groupedResults: groupResultsBySportAndTournament(results) }));
  const both = [
    [20, 2, 3],
    [300, 1],
  ];
  expect(shown()).toEqual(both);
  dispatch(actions.setChampionshipFilter({ championshipId: '300' }));
  expect(shown()).toEqual([[300, 1]]);
  dispatch(actions.toggleIsLiveEventsFilter());
  expect(shown()).toEqual([]);
  dispatch(actions.setChampionshipFilter({}));
  expect(shown()).toEqual([[20, 2]]);
  dispatch(actions.setSearchResultsFilter({ text: 'spl ' }));
  expect(shown()).toEqual([]);
  dispatch(actions.toggleIsLiveEventsFilter());
  expect(shown()).toEqual(both);
});

it('expands new results, and collapses a single row or all rows', () => {
  const { dispatch, select } = setUp();
  const unfolded = () => [
    select(selectFilterExpandedTournamentsStat),
    select(selectFilterExpandedEventsStat),
  ];
  const results = [result(1, 300), result(2, 20)];
  dispatch(actions.fetchResultsSuccess({ groupedResults: groupResultsBySportAndTournament(results) }));
  const all = [
    [20, 300],
    [2, 1],
  ];
  expect(unfolded()).toEqual(all);
  dispatch(actions.toggleExpandedEventStatFilter({ id: 2 }));
  dispatch(actions.toggleExpandedTournamentStatFilter({ id: 20 }));
  expect(unfolded()).toEqual([[300], [1]]);
  dispatch(actions.toggleAllExpandedEventStatFilter());
  expect(unfolded()).toEqual([[], []]);
  dispatch(actions.toggleAllExpandedEventStatFilter());
  expect(unfolded()).toEqual(all);
});

it('adds further results if the server sends them in pages', async () => {
  const { dispatch, receiveResponses, select, shown } = setUp({ NEW_RESULTS_ENDPOINT: true });
  const reply = (paginationKeyForward: string | null, ...items: EventResult[]) => ({
    data: { items, paginationKeyForward },
  });
  api.getResultSportsCounters.mockResolvedValue({ data: { items: [] } });
  api.getEventResultsV2.mockResolvedValueOnce(reply('a', result(1, 7)));
  dispatch(actions.fetchResults({}));
  await receiveResponses();
  expect([select(selectHasMoreResults), shown()]).toEqual([true, [[7, 1]]]);

  api.getEventResultsV2.mockResolvedValueOnce(reply(null, result(3, 7), result(5, 8)));
  const pageKey = select(selectResultsPaginationKey) ?? undefined;
  dispatch(actions.fetchResults({ reqData: { pageKey }, paginationFetch: true }));
  expect(select(selectFetchPaginationResults)).toBe(true);
  await receiveResponses();
  expect(api.getEventResultsV2.mock.lastCall[0]).toMatchObject({
    pageKey: 'a',
    pageSize: 20,
    sportIds: [FOOTBALL],
    scheduledTo: expect.stringMatching('T23:59:59'),
  });
  expect([select(selectHasMoreResults), select(selectFetchPaginationResults), shown()]).toEqual([
    false,
    false,
    [
      [7, 1, 3],
      [8, 5],
    ],
  ]);
  expect(api.getResultSportsCounters).toHaveBeenCalledTimes(1);
});

it('loads another sport with its related sports, and keeps the results of all others', async () => {
  const { dispatch, receiveResponses, select } = setUp();
  api.getResultSportsCounters.mockResolvedValue({ data: { items: [] } });
  const before = [result(1, 7), result(2, 8, '', TENNIS)];
  dispatch(actions.fetchResultsSuccess({ groupedResults: groupResultsBySportAndTournament(before) }));
  const fetchSport = async (sportId: number, ...items: EventResult[]) => {
    api.getEventResults.mockResolvedValueOnce({ data: { items } });
    dispatch(actions.setCurrentSportIdFilter({ sportId }));
    await receiveResponses();
    const { sportId: id, sportIds } = api.getEventResults.mock.lastCall[0];
    const shown = Object.entries(select(selectResultsBySportAndTournament)).map(([sport, groups]) => [
      Number(sport),
      ...Object.keys(groups).map(Number),
    ]);
    return [id, sportIds, shown];
  };
  const football = [FOOTBALL, 7];
  expect(await fetchSport(TENNIS)).toEqual([TENNIS, undefined, [football, [TENNIS]]]);
  expect(await fetchSport(ESPORTS, result(3, 9, '', E_FOOTBALL))).toEqual([
    undefined,
    [ESPORTS, E_FOOTBALL],
    [football, [TENNIS], [ESPORTS, 9]],
  ]);
  dispatch(actions.fetchResults({ reqData: { limit: 5 } }));
  expect(api.getEventResults.mock.lastCall[0]).toMatchObject({ limit: 5, sportIds: [ESPORTS, E_FOOTBALL] });
});

it('requests each related sport once in pages, even if related sports are listed separately', async () => {
  const { dispatch, receiveResponses, select } = setUp({
    NEW_RESULTS_ENDPOINT: true,
    GENERIC_SPORT_ENABLED: false,
  });
  api.getResultSportsCounters.mockResolvedValue({ data: { items: [] } });
  api.getEventResultsV2.mockResolvedValue({ data: { items: [result(3, 9, '', E_FOOTBALL)] } });
  for (const sportId of [ESPORTS, FOOTBALL, ESPORTS]) {
    dispatch(actions.setCurrentSportIdFilter({ sportId }));
    await receiveResponses();
  }
  expect(api.getEventResultsV2.mock.lastCall[0].sportIds).toEqual([ESPORTS, E_FOOTBALL]);
  expect(select(selectResultsBySportAndTournament)[E_FOOTBALL]?.[9]?.events).toHaveLength(1);
});

it('counts the sports with the newer endpoint if the server supports it', async () => {
  const { dispatch, receiveResponses, select } = setUp({ NEW_COUNTERS_ENDPOINT: true });
  const bySport = [{ id: TENNIS, count: 3 }];
  api.getEventResultCounters.mockResolvedValue({ data: { bySport, byTournament: [] } });
  dispatch(actions.fetchResultCounters({}));
  await receiveResponses();
  expect(select(selectResultCountersIdsList)).toEqual([TENNIS]);
  expect(api.getEventResultCounters.mock.lastCall[0]).toMatchObject({
    scheduledFrom: expect.stringMatching('T00:00:00'),
    scheduledTo: expect.stringMatching('T23:59:59'),
    aggregateByGeneric: true,
  });
});

it('loads a single result and the events that belong to it', async () => {
  const { dispatch, receiveResponses, select } = setUp();
  const linking = { ...result(1, 7), linkedEvents: [{ eventId: 3 }, { eventId: 2 }] };
  api.getEventResults.mockResolvedValueOnce({ data: { items: [linking] } });
  dispatch(actions.fetchEventResults({ eventId: 1 }));
  await receiveResponses();
  expect(select((state) => getEventResultsById(state, 1))).toEqual(linking);

  api.getEventResults.mockResolvedValueOnce({ data: { items: [] } });
  dispatch(actions.fetchEventResults({ eventId: 9 }));
  await receiveResponses();
  expect(select(({ resultsProvider }) => resultsProvider.data.fetchItem)).toMatchObject({
    loading: false,
    error: { code: 'UNKNOWN', title: 'Event not found' },
  });

  api.getEventResults.mockResolvedValueOnce({ data: { items: [result(2, 7), result(3, 7)] } });
  dispatch(actions.fetchLinkedEvents({ events: [result(5, 7)] }));
  dispatch(actions.fetchLinkedEvents({ events: [linking] }));
  await receiveResponses();
  expect(toIdsArray(select((state) => selectLinkedResultEventsBy(state, linking)))).toEqual([3, 2]);
  expect(api.getEventResults).toHaveBeenCalledTimes(3);
});

it('updates live results without changing their order', async () => {
  const { dispatch, receiveResponses, select, shown } = setUp();
  const before = [result(1, 7), result(2, 7), result(4, 8)];
  dispatch(actions.fetchResultsSuccess({ groupedResults: groupResultsBySportAndTournament(before) }));
  const order = shown();
  api.getEventResults.mockResolvedValueOnce({
    data: { items: [{ ...result(2, 7), completionStatus: 'ENDED' }] },
  });
  dispatch(actions.renewResults({ ids: [2] }));
  await receiveResponses();
  expect(shown()).toEqual(order);
  const groups = select(selectResultsBySportAndTournament)[FOOTBALL];
  expect(groups?.[7]?.events[1]?.completionStatus).toBe('ENDED');
  expect(api.getEventResults.mock.lastCall[0]).toMatchObject({ ids: [2] });
});

it('returns to today and loads its results', async () => {
  const { dispatch, receiveResponses, shown } = setUp();
  api.getResultSportsCounters.mockResolvedValue({ data: { items: [{ id: FOOTBALL, count: 1 }] } });
  api.getEventResults.mockImplementation(async ({ date }) => ({
    data: { items: [result(date.startsWith('2026-05-16') ? 16 : 15, 7)] },
  }));
  dispatch(actions.setDateFilter({ date: Date.now() - 86_400_000 }));
  await receiveResponses();
  expect(shown()).toEqual([[7, 15]]);
  dispatch(actions.resetDatePickerRangeValues());
  expect(shown()).toEqual([]);
  await receiveResponses();
  expect(shown()).toEqual([[7, 16]]);
});
