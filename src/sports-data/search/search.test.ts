import { accountProviderActions } from '@/account/provider/slice';
import { ApiManager } from '@/api';
import { configProviderActions, configProviderReducer } from '@/core/config';
import { configureAppStore, toIdsArray } from '@/core/store';
import { EventStatus } from '@/core/wire';
import { reducer as languages, languagesProviderActions } from '@/localization/languages/slice';
import {
  selectRecentSearch,
  selectSearchDataItems,
  selectSearchEventsItems,
  selectSearchTournamentsItems,
} from './selectors';
import { searchProviderActions as actions, reducer } from './slice';
import { searchProviderSaga } from './workflow';

const createMatch = (id: string) => ({ id, tournament: { name: 'Cup' }, competitors: [] });

const api = {
  searchEvents: jest.fn(),
  searchTournaments: jest.fn(),
  searchEntities: jest.fn(),
  getEventsV2: jest.fn(async (_request: object) => ({ data: { items: [createMatch('new')] } })),
  getTournamentsV2: jest.fn(async (_request: object) => ({ data: { items: [] } })),
};

beforeEach(() => {
  jest.useFakeTimers();
  api.searchEvents
    .mockReset()
    .mockImplementation(async ({ query }) => ({ data: { items: [createMatch(query)] } }));
  api.searchTournaments.mockReset().mockResolvedValue({ data: {} });
  jest.spyOn(ApiManager, 'getApi').mockReturnValue(api as never);
});
afterEach(() => jest.useRealTimers());

const setUp = () => {
  const store = configureAppStore();
  store.injectReducer('configProvider', configProviderReducer);
  store.injectReducer('languagesProvider', languages);
  store.injectReducer('searchProvider', reducer);
  store.injectSaga('searchProvider', searchProviderSaga);
  return {
    type: (valueSearch: string) => store.dispatch(actions.setSearch({ valueSearch })),
    dispatch: store.dispatch,
    found: () => [
      toIdsArray(selectSearchEventsItems(store.getState())),
      selectSearchTournamentsItems(store.getState()),
    ],
    first: () => selectSearchEventsItems(store.getState())[0],
    everything: () => selectSearchDataItems(store.getState()),
    recent: () => selectRecentSearch(store.getState()),
    request: () => store.getState().searchProvider.data.fetchItems,
  };
};

const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const sent = () => api.searchEvents.mock.calls.map(([{ query }]) => query);

it('updates found events in place, and removes them when they end', async () => {
  const { dispatch, found, first, type } = setUp();
  type('abc');
  await wait(500);
  const score = [{ code: 'score', value: '1:0' }];
  const items = [{ ...createMatch('abc'), statistics: score }, createMatch('other')] as never;
  const reqData = { ids: ['abc'] as never[] };
  dispatch(actions.renewFoundEvents({ reqData, resData: { items } }));
  expect(found()[0]).toEqual(['abc']);
  expect(first()?.statistics).toBe(score);
  dispatch(actions.renewFoundEvents({ reqData: { ids: [] }, resData: { items: [] } }));
  expect(found()[0]).toEqual(['abc']);
  const ended = { ...createMatch('abc'), status: EventStatus.Ended } as never;
  for (const left of [[], [ended]]) {
    dispatch(actions.fetchSearchSuccess({ entriesEvents: { items } }));
    dispatch(actions.renewFoundEvents({ reqData, resData: { items: left } }));
    expect(found()[0]).toEqual(['other']);
  }
});

it('searches for texts of three or more letters when the user stops typing', async () => {
  const { found, request, type } = setUp();
  for (const text of ['ab', 'abc', 'abcd ']) {
    type(text);
    await wait(400);
  }
  expect([sent(), request().loading]).toEqual([[], true]);
  await wait(100);
  expect(sent()).toEqual(['abcd']);
  expect(api.searchTournaments.mock.calls).toEqual([
    [expect.objectContaining({ query: 'abcd' }), expect.anything()],
  ]);
  expect([found(), request().loading]).toEqual([[['abcd'], []], false]);
  type('ab');
  expect([found(), request().loading]).toEqual([[[], []], false]);
});

it('shows only results for the last text, even if a change of the tab started another search', async () => {
  const { dispatch, found, type } = setUp();
  let respondToFirst = () => {};
  api.searchEvents.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        respondToFirst = () => resolve({ data: { items: [createMatch('abc')] } });
      }),
  );
  type('abc');
  dispatch(actions.setSearchTab({ tab: 'events' }));
  await wait(500);
  type('abcd');
  await wait(500);
  respondToFirst();
  await wait(0);
  expect(found()).toEqual([['abcd'], []]);

  dispatch(actions.setSearchTab({ tab: 'all' }));
  type('');
  await wait(1000);
  expect(sent()).toEqual(['abc', 'abcd']);
});

it('shows no results if one of the two requests fails', async () => {
  const { found, request, type } = setUp();
  api.searchTournaments.mockRejectedValue(new Error('down'));
  type('abc');
  await wait(500);
  expect(found()).toEqual([[], []]);
  expect(request()).toMatchObject({ loading: false, error: { title: 'down' } });
});

it('searches upcoming events of one sport, or keeps the results if the text only filters tournaments', async () => {
  const { dispatch, found, request } = setUp();
  dispatch(actions.setSearchLine({ valueSearch: 'abc', sportId: 100 }));
  await wait(500);
  expect(api.searchEvents.mock.calls[0][0]).toEqual({ query: 'abc', locale: '', sportId: 100 });
  dispatch(actions.setSearchLine({ valueSearch: 'abcd', isTournaments: true }));
  await wait(500);
  expect([sent(), found(), request().loading]).toEqual([['abc'], [['abc'], []], false]);
});

it('uses the options of the caller, and sends more parameters to the newer endpoints', async () => {
  const { dispatch, found, request } = setUp();
  const FEATURE_FLAGS = { NEW_EVENTS_ENDPOINT: true, NEW_TOURNAMENTS_ENDPOINT: true };
  dispatch(configProviderActions.setConfig({ config: { FEATURE_FLAGS } }));
  const search = actions.setSearch({
    valueSearch: 'a',
    withLoader: false,
    searchConfig: { searchDelay: 100, minQueryLength: 0 },
    eventsSearchRequest: { locale: 'kz', pageSize: 500 },
    tournamentsSearchRequest: { sportIds: [100] },
  });
  dispatch(search);
  await wait(99);
  expect([api.getEventsV2.mock.calls, request().loading]).toEqual([[], false]);
  await wait(1);
  expect(api.getEventsV2.mock.calls[0]?.[0]).toEqual({ searchQuery: 'a', locale: 'kz', pageSize: 200 });
  expect(api.getTournamentsV2.mock.calls[0]?.[0]).toEqual({ searchQuery: 'a', locale: '', sportIds: [100] });
  expect(found()).toEqual([['new'], []]);
});

it('repeats the search after a change of language, because results contain translated names', async () => {
  const { dispatch, type } = setUp();
  type('abc');
  await wait(500);
  dispatch(languagesProviderActions.setCurrentLanguageCode({ langCode: 'uz' }));
  await wait(500);
  expect(api.searchEvents.mock.calls.map(([{ query, locale }]) => [query, locale])).toEqual([
    ['abc', ''],
    ['abc', 'uz'],
  ]);
});

it('searches for items of all kinds', async () => {
  const { dispatch, everything, request } = setUp();
  api.searchEntities.mockResolvedValueOnce({ data: { items: ['cup'] } }).mockRejectedValue(new Error('down'));
  dispatch(actions.setSearchMain({ valueSearch: 'abc' }));
  await wait(500);
  expect([everything(), request().loading]).toEqual([['cup'], false]);
  dispatch(actions.setSearchMain({ valueSearch: 'abcd' }));
  await wait(500);
  expect([everything(), request().error?.title]).toEqual([[], 'down']);
});

it('remembers each searched text once, the latest first', async () => {
  const { dispatch, found, recent, type } = setUp();
  for (const text of ['abc', 'xyz', 'ab', 'abc']) {
    type(text);
    await wait(500);
  }
  expect(recent()).toEqual(['abc', 'xyz']);
  type('abcd');
  dispatch(accountProviderActions.resetUser());
  await wait(500);
  expect([recent(), found()]).toEqual([[], [[], []]]);
});
