import { ApiManager } from '@/api';
import type { EventResult } from '@/api/models/results';
import { configProviderActions, configProviderReducer, globalConfig } from '@/core/config';
import { configureAppStore } from '@/core/store';
import { retryNow } from '@/core/store/app-return';
import { reducer as languages } from '@/localization/languages/slice';
import { commonDataProviderActions, reducer as reference } from '@/sports-data/reference/slice';
import {
  selectAreResultsAwaited,
  selectHaveResultsFailed,
  selectResultCountersIdsList,
} from '../whole-day/selectors';
import { resultsProviderActions as actions, reducer } from '../whole-day/slice';
import { resultsProviderSaga } from '../whole-day/workflow';
import { selectResultsBySportIdAndByTournamentId } from './selectors';
import { EResultFilter, resultsFiltersContainerActions as filters, reducer as filtersReducer } from './slice';

const FOOTBALL = 100;
const TENNIS = 101;
const ESPORTS = 105;
const E_FOOTBALL = 126;

const api = { getEventResults: jest.fn(), getResultSportsCounters: jest.fn() };

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  jest.spyOn(ApiManager, 'getApi').mockReturnValue(api as never);
  // Make the random pauses between retries predictable.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
});
afterEach(() => jest.useRealTimers());

const result = (id: number, sportId: number, tournamentId: number, ...names: string[]): EventResult => ({
  id,
  eventDate: '2026-05-16T12:00:00Z',
  completionStatus: id % 2 === 0 ? 'LIVE' : 'ENDED',
  tournament: { id: tournamentId, name: `Tournament ${tournamentId}`, sportId },
  competitors: names.map((name) => ({ id: 0, name })),
});

const sports = commonDataProviderActions.setCommonDataEntriesV2({
  entries: {
    sports: {
      items: [ESPORTS, E_FOOTBALL].map((id) => ({ id, code: '', name: '', genericSportId: ESPORTS })),
    },
  },
});

const setUp = ({ areSportsKnown = true } = {}) => {
  const { dispatch, getState, injectReducer, injectSaga } = configureAppStore();
  injectReducer('configProvider', configProviderReducer);
  injectReducer('languagesProvider', languages);
  injectReducer('commonDataProvider', reference);
  injectReducer('resultsProvider', reducer);
  injectReducer('resultsFiltersContainer', filtersReducer);
  dispatch(configProviderActions.setConfig({ config: globalConfig }));
  if (areSportsKnown) dispatch(sports);
  injectSaga('resultsProvider', resultsProviderSaga);
  const state = getState as () => ReturnType<typeof getState>;
  return {
    dispatch,
    receiveResponses: () => jest.advanceTimersByTimeAsync(20),
    isAwaited: () => selectAreResultsAwaited(state()),
    hasFailed: () => selectHaveResultsFailed(state()),
    countedSports: () => selectResultCountersIdsList(state()),
    /** Returns an array for each tournament: its id, followed by the ids of its results. */
    shown: () =>
      selectResultsBySportIdAndByTournamentId(state()).map(
        ({ tournament, events, filteredEvents = events }) => [
          tournament.id,
          ...filteredEvents.map(({ id }) => id),
        ],
      ),
  };
};

const count = (...ids: number[]) => ({ data: { items: ids.map((id) => ({ id, count: 1 })) } });

it('shows all sports of a new day, combines related sports, and ignores the response for the previous day', async () => {
  const { dispatch, receiveResponses, shown, isAwaited, countedSports } = setUp();
  api.getResultSportsCounters.mockResolvedValue(count(FOOTBALL, TENNIS));
  api.getEventResults.mockResolvedValue({ data: { items: [result(1, FOOTBALL, 7)] } });
  dispatch(actions.setDateFilter({ date: Date.parse('2026-05-15T12:00') }));
  await receiveResponses();
  expect(shown()).toEqual([[7, 1]]);

  // The results of 14 May arrive only after the user has selected 13 May.
  let respond: (answer: unknown) => void = () => {};
  api.getEventResults.mockReturnValueOnce(new Promise((resolve) => (respond = resolve)));
  dispatch(actions.setDateFilter({ date: Date.parse('2026-05-14T12:00') }));
  expect([shown(), countedSports(), isAwaited()]).toEqual([[], [FOOTBALL, TENNIS], true]);
  await receiveResponses();
  const [, { signal }] = api.getEventResults.mock.lastCall;

  api.getResultSportsCounters.mockResolvedValue(count(ESPORTS, FOOTBALL));
  const items = [
    result(2, E_FOOTBALL, 40),
    result(3, FOOTBALL, 300),
    result(4, FOOTBALL, 20),
    result(5, ESPORTS, 9),
  ];
  api.getEventResults.mockResolvedValue({ data: { items } });
  dispatch(actions.setDateFilter({ date: Date.parse('2026-05-13T12:00') }));
  expect(signal.aborted).toBe(true);
  respond({ data: { items: [result(9, TENNIS, 1)] } });
  await receiveResponses();
  expect(api.getEventResults.mock.lastCall[0]).toMatchObject({
    date: expect.stringMatching(/^2026-05-13T12:00:00/),
    sportIds: [FOOTBALL, ESPORTS, E_FOOTBALL],
  });
  expect([shown(), isAwaited()]).toEqual([
    [
      [20, 4],
      [300, 3],
      [9, 5],
      [40, 2],
    ],
    false,
  ]);
  dispatch(filters.setCurrentSportIdFilter({ sportId: ESPORTS }));
  expect(shown()).toEqual([
    [9, 5],
    [40, 2],
  ]);
});

it('reports an empty day only after the counters and the results have arrived', async () => {
  const { dispatch, receiveResponses, isAwaited, shown } = setUp();
  const fetchCounters = () => dispatch(actions.fetchResultCounters({}));
  expect(isAwaited()).toBe(true);
  api.getResultSportsCounters.mockRejectedValueOnce(new Error('down'));
  fetchCounters();
  await receiveResponses();
  expect(isAwaited()).toBe(true);

  api.getResultSportsCounters.mockResolvedValue(count(FOOTBALL));
  fetchCounters();
  await receiveResponses();
  // The app knows how many results each sport has, but hasn't requested the results themselves yet.
  expect(isAwaited()).toBe(true);
  api.getEventResults.mockResolvedValue({ data: { items: [result(1, FOOTBALL, 7)] } });
  dispatch(actions.fetchResultsBySports({ sportIds: [FOOTBALL] }));
  dispatch(actions.fetchResultsBySports({ sportIds: [FOOTBALL] }));
  await receiveResponses();
  expect([isAwaited(), api.getEventResults.mock.calls.length]).toEqual([false, 1]);

  api.getEventResults.mockRejectedValue(new Error('down'));
  dispatch(actions.fetchResultsBySports({ sportIds: [FOOTBALL] }));
  await receiveResponses();
  expect([isAwaited(), shown()]).toEqual([false, [[7, 1]]]);
});

it('retries until both the counters and the results of a day have loaded', async () => {
  const { dispatch, receiveResponses, shown, isAwaited, hasFailed } = setUp();
  api.getResultSportsCounters.mockResolvedValueOnce(count(TENNIS)).mockRejectedValueOnce(new Error('lost'));
  api.getEventResults.mockResolvedValue({ data: { items: [result(1, E_FOOTBALL, 7)] } });
  const getRequestedSports = () => api.getEventResults.mock.lastCall[0].sportIds;
  dispatch(actions.setDateFilter({ date: Date.parse('2026-05-15T12:00') }));
  await receiveResponses();
  expect(getRequestedSports()).toEqual([TENNIS]);
  api.getEventResults.mockRejectedValueOnce(new Error('lost'));
  dispatch(actions.setDateFilter({ date: Date.parse('2026-05-14T12:00') }));
  await receiveResponses();
  expect([isAwaited(), hasFailed(), api.getEventResults.mock.calls.length]).toEqual([true, true, 1]);
  api.getResultSportsCounters.mockResolvedValue(count(ESPORTS));
  await jest.advanceTimersByTimeAsync(3000);
  expect([isAwaited(), hasFailed(), shown()]).toEqual([true, true, []]);
  dispatch(retryNow());
  await receiveResponses();
  expect([hasFailed(), getRequestedSports(), shown()]).toEqual([false, [ESPORTS, E_FOOTBALL], [[7, 1]]]);
});

it('loads the results of related sports even if the list of sports arrives after the results', async () => {
  const { dispatch, receiveResponses } = setUp({ areSportsKnown: false });
  api.getResultSportsCounters.mockResolvedValue(count(ESPORTS));
  api.getEventResults.mockResolvedValue({ data: { items: [] } });
  dispatch(actions.setDateFilter({ date: Date.parse('2026-05-15T12:00') }));
  await receiveResponses();
  dispatch(sports);
  dispatch(sports);
  await receiveResponses();
  expect(api.getEventResults.mock.calls.map(([{ sportIds }]) => sportIds)).toEqual([
    [ESPORTS],
    [ESPORTS, E_FOOTBALL],
  ]);
});

it('filters by sport, status and search text without a request', async () => {
  const { dispatch, receiveResponses, shown } = setUp();
  const items = [
    result(1, FOOTBALL, 7, 'Real Madrid', 'Split'),
    result(2, FOOTBALL, 7, 'Lyon', 'Riga'),
    result(3, TENNIS, 8, 'Splitter', 'Lee'),
  ];
  api.getEventResults.mockResolvedValue({ data: { items } });
  dispatch(actions.fetchResultsBySports({ sportIds: [FOOTBALL, TENNIS] }));
  await receiveResponses();
  const showResults = (sportId: number | undefined, filter: EResultFilter, text: string) => {
    dispatch(filters.setCurrentSportIdFilter({ sportId }));
    dispatch(filters.setResultsFilter({ filter }));
    dispatch(actions.setSearchResultsFilter({ text }));
    return shown();
  };
  const { ALL, LIVE, ENDED, MY_BETS } = EResultFilter;
  expect(showResults(undefined, ALL, ' spl ')).toEqual([
    [7, 1],
    [8, 3],
  ]);
  expect(showResults(undefined, ALL, 'barca')).toEqual([]);
  expect(showResults(undefined, LIVE, '')).toEqual([[7, 2]]);
  expect(showResults(undefined, MY_BETS, ' ')).toEqual([
    [7, 1, 2],
    [8, 3],
  ]);
  expect(showResults(FOOTBALL, ENDED, '')).toEqual([[7, 1]]);
  expect(showResults(TENNIS, LIVE, '')).toEqual([]);
  expect(showResults(999, ALL, '')).toEqual([]);
  expect(api.getEventResults).toHaveBeenCalledTimes(1);
});
