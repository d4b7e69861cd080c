import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import {
  CoreConfiguration,
  configProviderActions,
  configProviderReducer,
  type FeatureFlags,
  globalConfig,
} from '@/core/config';
import { configureAppStore } from '@/core/store';
import { retryNow } from '@/core/store/app-return';
import { reducer as languages, languagesProviderActions } from '@/localization/languages/slice';
import { useCommonDataProvider } from '.';
import { referenceRequests } from './requests';
import { getCommonDataEntries, selectSports } from './selectors';
import { commonDataProviderActions as actions } from './slice';

CoreConfiguration.getInstance({ appConfig: globalConfig });

type Name = keyof typeof referenceRequests;
const names = Object.keys(referenceRequests) as Name[];

const item = { id: 1, orderedOutcomeTypes: [], orderedMarkets: [], orderedVirtualMarkets: [], sports: [] };

/**
 * The duration of each request in milliseconds, by the name of the requested list, such as `sports`. With undefined,
 * the request fails.
 */
let responseTimes: Partial<Record<Name, number | undefined>>;
let empty: Name[];
let requested: Name[];

beforeEach(() => {
  jest.useFakeTimers();
  // The pauses between retries are random. Make them equal to their average.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  responseTimes = {};
  empty = [];
  requested = [];
  for (const name of names) {
    jest.spyOn(referenceRequests, name).mockImplementation(async ({ locale }: { locale: string }) => {
      requested.push(name);
      const time = name in responseTimes ? responseTimes[name] : 100;
      if (time === undefined) throw new Error('down');
      const items = empty.includes(name) ? [] : [{ ...item, name: locale, currency: { id: 1 } }];
      await new Promise((resolve) => setTimeout(resolve, time));
      return { data: { items } } as never;
    });
  }
});
afterEach(() => jest.useRealTimers());

const setUp = (FEATURE_FLAGS: FeatureFlags = globalConfig.FEATURE_FLAGS) => {
  const store = configureAppStore();
  store.injectReducer('configProvider', configProviderReducer);
  store.injectReducer('languagesProvider', languages);
  store.dispatch(configProviderActions.setConfig({ config: { FEATURE_FLAGS } }));
  const speak = (langCode: string) => {
    store.dispatch(languagesProviderActions.setCurrentLanguageCode({ langCode }));
    store.dispatch(actions.fetchCommonData());
  };
  renderHook(useCommonDataProvider, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  act(() => speak('en'));
  return {
    speak: (langCode: string) => act(() => speak(langCode)),
    dispatch: (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action)),
    sportName: () => selectSports(store.getState())[1]?.name,
    entries: () => getCommonDataEntries(store.getState()),
    request: () => store.getState().commonDataProvider.fetchItems,
  };
};

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const takeRequested = () => requested.splice(0);

it('requests each reference list once, beginning with the lists for event cards, and then only missing lists', async () => {
  const { sportName } = setUp();
  expect(requested).toEqual(['sports', 'markets', 'hotProbabilitiesGroups']);
  await wait(1999);
  expect(takeRequested().toSorted()).toEqual(names.filter((name) => name !== 'marketCategories').toSorted());
  expect(sportName()).toBe('en');
  await wait(201);
  expect(takeRequested()).toEqual(['marketCategories']);
  await wait(60_000);
  expect(takeRequested()).toEqual([]);
});

it('requests failed and empty reference lists again every two seconds, but no others', async () => {
  responseTimes.sports = undefined;
  empty = ['entityTags'];
  const { entries, request } = setUp();
  await wait(2200);
  expect(request()).toMatchObject({ loading: false, error: null, loaded: true });
  expect(Object.keys(entries().markets)).toHaveLength(1);
  takeRequested();
  await wait(4000);
  expect(takeRequested()).toEqual(['sports', 'entityTags', 'sports', 'entityTags']);
});

it('requests a missing reference list less often after five failures, and at once when the connection is back', async () => {
  responseTimes.sports = undefined;
  const { dispatch, sportName } = setUp();
  await wait(10_000);
  expect(takeRequested().filter((name) => name === 'sports')).toHaveLength(6);
  await wait(60_000);
  expect(takeRequested().length).toBeLessThanOrEqual(12);
  responseTimes = {};
  dispatch(retryNow());
  await wait(2100);
  expect(sportName()).toBe('en');
});

it('shows the reference lists that have arrived while another one is late', async () => {
  responseTimes.currencies = 9000;
  const { entries, sportName } = setUp();
  await wait(1000);
  expect(sportName()).toBe('en');
  await wait(9000);
  expect(Object.keys(entries().currencies)).toHaveLength(1);
});

it('waits for slow responses, and requests a reference list again when its response counts as lost', async () => {
  responseTimes.markets = 9000;
  const { entries } = setUp();
  await wait(9500);
  expect(takeRequested()).toHaveLength(10);
  expect(Object.keys(entries().markets)).toHaveLength(1);

  responseTimes = { marketCategories: 1_000_000 };
  await wait(10_000);
  expect(takeRequested()).toEqual(['marketCategories']);
  responseTimes = {};
  await wait(55_000);
  expect(takeRequested()).toEqual(['marketCategories']);
  expect(entries().marketCategories.sortedIds).toHaveLength(1);
});

it('never stores a reference list in the previous language after a change of language', async () => {
  responseTimes.sports = undefined;
  const { speak, sportName } = setUp();
  await wait(1999);
  responseTimes.sports = 500;
  await wait(1);
  responseTimes.sports = undefined;
  speak('ru');
  await wait(1000);
  expect(sportName()).toBeUndefined();
});

it('without FETCH_COMMON_DATA_NEW, stores all reference lists together, and repeats only the failed request', async () => {
  responseTimes.sports = undefined;
  const { entries, request, sportName } = setUp({ NEW_OUTCOMES_STRUCT_ENABLED: true });
  await wait(1000);
  expect(request().error).toMatchObject({ title: 'down' });
  expect([takeRequested().length, entries().markets]).toEqual([10, {}]);
  responseTimes = {};
  await wait(2000);
  expect([takeRequested(), sportName()]).toEqual([['sports'], 'en']);
  expect(entries().vCategoriesInfo.sortedIds).toEqual([1]);
  await wait(60_000);
  expect(takeRequested()).toEqual([]);
});

it('without FETCH_COMMON_DATA_NEW, combines the responses of two attempts if the first one was slow', async () => {
  responseTimes.sports = undefined;
  const { request, sportName } = setUp({});
  await wait(1000);
  responseTimes.sports = 15_000;
  await wait(40_000);
  expect([request().error, sportName()]).toEqual([null, 'en']);
});

it('repeats only failed requests for reference lists if the caller sets the number of retries', async () => {
  const { dispatch, entries, request } = setUp();
  await wait(3000);
  takeRequested();
  responseTimes.markets = undefined;
  dispatch(actions.fetchCommonDataV2({ maxAttempts: 2, randomize: false }));
  await wait(10_000);
  expect(takeRequested().filter((name) => name !== 'markets')).toHaveLength(9);
  expect(request().error).toMatchObject({ title: 'Given up after 2 more attempts' });
  expect(Object.keys(entries().markets)).toHaveLength(1);
});
