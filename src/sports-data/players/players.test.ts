import { runSaga } from 'redux-saga';
import { ApiManager } from '@/api';
import type { Event } from '@/api/models/events';
import { configureAppStore } from '@/core/store';
import { reducer as languages, languagesProviderActions } from '@/localization/languages/slice';
import { getPlayerIdsForEvent } from './player-ids';
import { selectPlayers } from './selectors';
import { playersProviderActions as actions, reducer } from './slice';
import { fetchAndCheckIfPlayersChanged, playersProviderSaga } from './workflow';

const getPlayers = jest.fn();
const createResponse = (locale: string, ids: number[]) => ({
  data: { items: ids.map((id) => ({ id, name: `${locale} ${id}` })) },
});

let eventId = 0;

const eventWith = (...playerIds: string[]) =>
  ({
    id: ++eventId,
    probabilities: {
      markets: [
        {
          probabilities: playerIds.map((value) => ({
            parameters: [
              { type: 'PARAMETER_VALUE', value: '5' },
              { type: 'PARAMETER_PLAYER_ID', value },
            ],
          })),
        },
      ],
    },
  }) as Event;

const setUp = () => {
  const store = configureAppStore();
  store.injectReducer('languagesProvider', languages);
  store.injectReducer('playersProvider', reducer);
  const speak = (langCode: string) =>
    store.dispatch(languagesProviderActions.setCurrentLanguageCode({ langCode }));
  speak('en');
  store.injectSaga('playersProvider', playersProviderSaga);
  return {
    setLanguage: speak,
    fetch: (...playersIds: number[]) => store.dispatch(actions.fetchPlayers({ playersIds })),
    check: (event: Event) =>
      runSaga(
        { dispatch: store.dispatch, getState: store.getState },
        fetchAndCheckIfPlayersChanged,
        event,
      ).toPromise(),
    names: () => Object.values(selectPlayers(store.getState())).map(({ name }) => name),
    request: () => store.getState().playersProvider.players.fetchItems,
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  getPlayers.mockReset().mockImplementation(async ({ locale, ids }) => createResponse(locale, ids));
  jest.spyOn(ApiManager, 'getApi').mockReturnValue({ getPlayers } as never);
});
afterEach(() => jest.useRealTimers());

it("returns the ids of an event's players as numbers, without duplicates", () => {
  expect(getPlayerIdsForEvent(eventWith('17', '9', '17'))).toEqual([17, 9]);
  expect(getPlayerIdsForEvent()).toEqual([]);
});

it('requests only unknown players, and reports whether new names have arrived', async () => {
  const { check, fetch, names, request } = setUp();
  expect(await check(eventWith('9', '17'))).toBe(true);
  expect(await check(eventWith('17', '9'))).toBe(false);
  fetch(9, 4);
  await jest.advanceTimersByTimeAsync(0);
  expect(getPlayers.mock.calls.map(([request]) => request)).toEqual([
    { locale: 'en', ids: [9, 17] },
    { locale: 'en', ids: [4] },
  ]);
  expect(names()).toEqual(['en 4', 'en 9', 'en 17']);
  fetch(9);
  expect(request().loading).toBe(false);
});

it('continues without the names of players if the request fails', async () => {
  const { check, request } = setUp();
  getPlayers.mockRejectedValueOnce(new Error('down'));
  expect(await check(eventWith('9'))).toBe(false);
  expect(request().error).toMatchObject({ code: 'UNKNOWN', title: 'down' });
});

it('shares one slow request for players between two callers, and reports the new names to one of them', async () => {
  const { check } = setUp();
  getPlayers.mockImplementation(
    ({ locale, ids }) => new Promise((resolve) => setTimeout(resolve, 8000, createResponse(locale, ids))),
  );
  const event = eventWith('9');
  const checks = [check(event), check(event)];
  await jest.advanceTimersByTimeAsync(8000);
  expect(await Promise.all(checks)).toEqual([true, false]);
  expect(await check(event)).toBe(false);
  expect(getPlayers).toHaveBeenCalledTimes(1);
});

it('requests a player without a name again after a minute, or after a change of language', async () => {
  const { check, names, setLanguage } = setUp();
  getPlayers.mockResolvedValueOnce(createResponse('en', []));
  const event = eventWith('9');
  await check(event);
  await check(event);
  expect(getPlayers).toHaveBeenCalledTimes(1);
  setLanguage('ru');
  await check(event);
  expect(names()).toEqual(['ru 9']);
});

it('requests all names of players again after a change of language, and shows the old names until then', async () => {
  const { fetch, names, setLanguage } = setUp();
  fetch(9);
  await jest.advanceTimersByTimeAsync(0);
  fetch(17);
  setLanguage('ru');
  expect(names()).toEqual(['en 9']);
  await jest.advanceTimersByTimeAsync(0);
  expect(names()).toEqual(['ru 9', 'ru 17']);
});
