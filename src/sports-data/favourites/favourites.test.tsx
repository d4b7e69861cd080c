import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import {
  sliceKey as accountKey,
  accountProviderActions,
  reducer as accountReducer,
} from '@/account/provider/slice';
import { ApiManager } from '@/api';
import { container } from '@/core/ioc';
import { configureAppStore } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { ISnackbarStoreTid, SnackbarStore } from '@/ui/overlays/snackbar';
import { useFavouritesProvider } from '.';
import { selectFavouriteEventsIds } from './selectors';
import { favouritesProviderActions as actions } from './slice';

const api = {
  getFavoriteEvents: jest.fn(),
  createFavoriteEvent: jest.fn(),
  deleteFavoriteEvents: jest.fn(),
};

/** The ids of the user's favourite events, as stored on the server. */
let kept: number[];

const later = <Result,>(result: Result) => new Promise<Result>((resolve) => setTimeout(resolve, 100, result));
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

const getMessages = () => container.get(ISnackbarStoreTid).holder.map(({ label }) => label);

container.set(ILocalizationServiceTid, { get: (key: string) => key } as never);

beforeEach(() => {
  jest.useFakeTimers();
  container.set(ISnackbarStoreTid, new SnackbarStore());
  kept = [7, 9];
  api.getFavoriteEvents.mockReset().mockImplementation(() => later({ data: { eventIds: [...kept] } }));
  api.createFavoriteEvent.mockReset().mockImplementation(({ eventId }) => {
    kept.push(eventId);
    return later({});
  });
  api.deleteFavoriteEvents.mockReset().mockImplementation(({ eventIds }) => {
    kept = kept.filter((id) => !eventIds.includes(id));
    return later({});
  });
  jest.spyOn(ApiManager, 'getApi').mockReturnValue(api as never);
});
afterEach(() => jest.useRealTimers());

const signInAs = (id: string) => accountProviderActions.getUserSuccess({ user: { id, login: id } });

const setUp = () => {
  const store = configureAppStore();
  store.injectReducer(accountKey, accountReducer);
  renderHook(useFavouritesProvider, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  return {
    dispatch: (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action)),
    ids: () => selectFavouriteEventsIds(store.getState()),
    removal: () => store.getState().favouritesProvider.favouriteEvents.deleteItem,
  };
};

it('loads the favourites after each log-in, and never shows those of another user', async () => {
  const { dispatch, ids } = setUp();
  await settle();
  expect(api.getFavoriteEvents).not.toHaveBeenCalled();
  dispatch(signInAs('first'));
  await settle();
  expect(ids()).toEqual([7, 9]);

  dispatch(actions.fetchFavouriteEventsIds());
  dispatch(accountProviderActions.resetUser());
  expect(ids()).toEqual([]);
  await settle();
  expect(ids()).toEqual([]);
});

it('keeps a new favourite if an older response without it arrives', async () => {
  const { dispatch, ids } = setUp();
  dispatch(signInAs('first'));
  await act(() => jest.advanceTimersByTimeAsync(50));
  dispatch(actions.createFavouriteEvent({ eventId: 5 }));
  await act(() => jest.advanceTimersByTimeAsync(60));
  expect(ids()).toEqual([5]);
  await settle();
  expect(ids()).toEqual([7, 9, 5]);
});

it('keeps two favourites that were added quickly, even if responses lack them', async () => {
  const { dispatch, ids } = setUp();
  dispatch(signInAs('first'));
  await settle();
  api.createFavoriteEvent.mockImplementation(async ({ eventId }) => {
    await later({});
    kept.push(eventId);
  });
  dispatch(actions.createFavouriteEvent({ eventId: 5 }));
  dispatch(actions.createFavouriteEvent({ eventId: 6 }));
  dispatch(actions.deleteFavouriteEvent({ eventId: 7 }));
  for (let time = 0; time < 600; time += 50) {
    if (time % 100 === 50) dispatch(actions.fetchFavouriteEventsIds());
    await act(() => jest.advanceTimersByTimeAsync(50));
    expect(ids()).toEqual([9, 5, 6]);
  }
  expect(kept).toEqual([9, 5, 6]);
});

it.each([
  ['an addition', 'createFavoriteEvent', actions.createFavouriteEvent({ eventId: 5 }), [7, 9, 5], [7, 9]],
  ['a removal', 'deleteFavoriteEvents', actions.deleteFavouriteEvent({ eventId: 7 }), [9], [9, 7]],
] as const)('undoes %s that the server refuses', async (_name, method, action, asked, takenBack) => {
  const { dispatch, ids } = setUp();
  dispatch(signInAs('first'));
  await settle();
  api[method].mockRejectedValueOnce(new Error('refused'));
  api.getFavoriteEvents.mockRejectedValue(new Error('down'));
  dispatch(action);
  expect(ids()).toEqual(asked);
  await settle();
  expect(ids()).toEqual(takenBack);
  expect(getMessages()).toEqual(['favorites not changed']);
});

const [add, remove] = [actions.createFavouriteEvent, actions.deleteFavouriteEvent];

it.each([
  ['an addition that the server refuses', [add({ eventId: 5 })], false, [7, 9], 1],
  ['a removal that the server refuses', [remove({ eventId: 7 })], false, [7, 9], 1],
  ['an addition with a lost response', [add({ eventId: 5 })], true, [7, 9, 5], 0],
  ['a removal with a lost response', [remove({ eventId: 7 })], true, [9], 0],
  ['an addition that the user has undone', [add({ eventId: 5 }), remove({ eventId: 5 })], false, [7, 9], 0],
])(
  "after %s, notifies the user only if the server's list lacks the change",
  async (_name, changes, isMade, left, count) => {
    const { dispatch, ids } = setUp();
    dispatch(signInAs('first'));
    await settle();
    for (const method of [api.createFavoriteEvent, api.deleteFavoriteEvents]) {
      const make = method.getMockImplementation();
      method.mockImplementation(async (request) => {
        if (isMade) make?.(request);
        await later({});
        throw new Error('no answer');
      });
    }
    changes.forEach(dispatch);
    await settle();
    dispatch(actions.fetchFavouriteEventsIds());
    await settle();
    expect(ids()).toEqual(left);
    expect(getMessages()).toEqual(Array(count).fill('favorites not changed'));
  },
);

it('never sends a request to remove a favourite without an id, because that would remove all favourites', async () => {
  const { dispatch, removal } = setUp();
  dispatch(actions.deleteFavouriteEventsByIds({ eventIds: [] }));
  await settle();
  expect(removal().error).toMatchObject({ code: 'UNKNOWN', title: "array of ids shouldn't be empty" });
  dispatch(actions.deleteFavouriteEvent({ eventId: undefined as never }));
  await settle();
  expect(api.deleteFavoriteEvents).not.toHaveBeenCalled();
});
