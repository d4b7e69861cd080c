import { runSaga } from 'redux-saga';
import { ApiManager } from '@/api';
import { CoreConfiguration, configProviderActions, configProviderReducer, globalConfig } from '@/core/config';
import { configureAppStore } from '@/core/store';
import { reducer as languages, languagesProviderActions } from '@/localization/languages/slice';
import { getTournaments } from '../events/selectors';
import { reducer as events, eventsProviderActions } from '../events/store/slice';
import { reducer as reference } from '../reference/slice';
import { fetchTournamentsSaga } from './workflow';

CoreConfiguration.getInstance({ appConfig: globalConfig });

const api = { getTournaments: jest.fn(), getTournamentsV2: jest.fn() };
const onSuccess = jest.fn(() => ({ type: 'heard of success' }));
const onError = jest.fn(() => ({ type: 'heard of failure' }));

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(ApiManager, 'getApi').mockReturnValue(api as never);
});

const page = (id: number, paginationKey?: string) => ({ data: { items: [{ id, name: '' }], paginationKey } });

const fetchTournaments = async (NEW_TOURNAMENTS_ENDPOINT = false) => {
  const store = configureAppStore();
  store.injectReducer('configProvider', configProviderReducer);
  store.injectReducer('languagesProvider', languages);
  store.injectReducer('commonDataProvider', reference);
  store.injectReducer('eventsProvider', events);
  store.dispatch(
    configProviderActions.setConfig({ config: { FEATURE_FLAGS: { NEW_TOURNAMENTS_ENDPOINT } } }),
  );
  store.dispatch(languagesProviderActions.setCurrentLanguageCode({ langCode: 'kz' }));
  const action = eventsProviderActions.fetchTournaments({
    reqData: { sportId: 100 },
    sideEffects: { onSuccess, onError },
  });
  await runSaga(
    { dispatch: store.dispatch, getState: store.getState },
    fetchTournamentsSaga,
    action,
  ).toPromise();
  return Object.keys(getTournaments(store.getState()));
};

it('stores the tournaments of a sport, and reports the result to the caller', async () => {
  api.getTournaments.mockResolvedValue(page(7));
  expect(await fetchTournaments()).toEqual(['7']);
  expect(api.getTournaments.mock.calls[0][0]).toMatchObject({ sportId: 100, locale: 'kz' });
  expect(onSuccess).toHaveBeenCalledWith({ reqData: { sportId: 100 }, resData: page(7).data });
});

it('loads pages of tournaments until there are no more, or until a page repeats', async () => {
  api.getTournamentsV2
    .mockResolvedValueOnce(page(1, 'a'))
    .mockResolvedValueOnce(page(2, 'b'))
    .mockResolvedValueOnce(page(3, 'a'));
  expect(await fetchTournaments(true)).toEqual(['1', '2', '3']);
  expect(api.getTournamentsV2.mock.calls.map(([{ pageKey }]) => pageKey)).toEqual([undefined, 'a', 'b']);
  const resData = expect.objectContaining({ paginationKey: 'b' });
  expect(onSuccess).toHaveBeenCalledWith({ reqData: { sportId: 100 }, resData });
});

it('stores no tournaments if one page fails', async () => {
  api.getTournamentsV2.mockResolvedValueOnce(page(1, 'a')).mockRejectedValueOnce(new Error('down'));
  expect(await fetchTournaments(true)).toEqual([]);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(onError).toHaveBeenCalledTimes(1);
});
