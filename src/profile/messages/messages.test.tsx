import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import {
  sliceKey as accountKey,
  accountProviderActions,
  reducer as accountReducer,
} from '@/account/provider/slice';
import { ApiManager } from '@/api';
import { noResponse } from '@/api/testing/failed-requests';
import { configureAppStore } from '@/core/store';
import { retryNow } from '@/core/store/app-return';
import { useMessagesProvider } from '.';
import { getMessagesPageFetchItems, selectMessages, selectNotificationGeneralUnread } from './selectors';
import { messagesProviderActions as actions } from './slice';
import { ENotificationLayouts } from './state';

const api = {
  getMessageList: jest.fn(),
  getMessageCount: jest.fn(),
  markAsRead: jest.fn(),
  readAllMessages: jest.fn(),
};
const later = <Result,>(result: Result) => new Promise<Result>((resolve) => setTimeout(resolve, 100, result));
const fail = () => later(0).then(() => Promise.reject(new Error('lost')));
const settle = (ms = 1000) => act(() => jest.advanceTimersByTimeAsync(ms));

const message = (id: number, read_at?: string) => ({
  id,
  header: `Message ${id}`,
  rendered_text: '',
  created_at: '2026-05-16T12:00:00Z',
  read_at,
});

beforeEach(() => {
  jest.useFakeTimers();
  api.getMessageCount
    .mockReset()
    .mockImplementation(() => later({ data: { broadcast_unread: 2, direct_unread: 3 } }));
  api.getMessageList.mockReset().mockImplementation(({ offset }) => {
    const items = [message(9 - offset), message(8 - offset, '2026-05-16T13:00:00Z')];
    return later({ data: { items, hasMore: true } });
  });
  api.markAsRead.mockReset().mockImplementation(() => later({}));
  api.readAllMessages.mockReset().mockImplementation(() => later({}));
  jest.spyOn(ApiManager, 'getApi').mockReturnValue(api as never);
});
afterEach(() => jest.useRealTimers());

const layoutType = ENotificationLayouts.NOTIFICATIONS_PAGE;
const fetchFrom = (offset: number) => actions.fetchMessages({ layoutType, req: { offset, limit: 2 } });
const signInAs = (id: string) => accountProviderActions.getUserSuccess({ user: { id, login: id } });

const setUp = () => {
  const store = configureAppStore();
  store.injectReducer(accountKey, accountReducer);
  // The messages need the current language. In the app, the root component adds it to the store.
  store.injectReducer('languagesProvider', (state = { currentLangCode: 'en' }) => state);
  renderHook(() => useMessagesProvider(), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  return {
    dispatch: (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action)),
    total: () => selectNotificationGeneralUnread(store.getState()),
    request: () => getMessagesPageFetchItems(store.getState()),
    listed: () => selectMessages(store.getState(), layoutType).map(({ id, isRead }) => [id, isRead]),
  };
};

it('requests the number of unread messages every two minutes, but not for guests', async () => {
  const { dispatch, total } = setUp();
  await settle();
  expect(api.getMessageCount).not.toHaveBeenCalled();
  expect(total()).toBeUndefined();
  dispatch(signInAs('first'));
  await settle();
  expect(total()).toBe(5);
  api.getMessageCount.mockClear().mockImplementation(fail);
  await settle(120_000);
  expect(api.getMessageCount).toHaveBeenCalledTimes(1);
  expect(total()).toBe(5);

  dispatch(accountProviderActions.resetUser());
  dispatch(accountProviderActions.getUserSuccess({}));
  await settle(300_000);
  expect(api.getMessageCount).toHaveBeenCalledTimes(1);
  expect(total()).toBeUndefined();
});

it('removes the messages at a log-out, and ignores late responses', async () => {
  const { dispatch, listed, total } = setUp();
  dispatch(signInAs('first'));
  dispatch(fetchFrom(0));
  dispatch(accountProviderActions.resetUser());
  await settle();
  expect([listed(), total()]).toEqual([[], undefined]);
});

it('appends pages of messages without duplicates, and keeps the list after a failed request', async () => {
  const { dispatch, listed, request } = setUp();
  dispatch(fetchFrom(0));
  await settle();
  dispatch(fetchFrom(1));
  await settle();
  expect(listed().map(([id]) => id)).toEqual([9, 8, 7]);
  api.getMessageList.mockImplementationOnce(fail);
  dispatch(fetchFrom(2));
  await settle();
  expect(request()).toMatchObject({ loading: false, error: expect.anything() });
  expect(listed()).toHaveLength(3);
  api.getMessageList.mockImplementationOnce(() => later(0).then(() => Promise.reject(noResponse())));
  dispatch(fetchFrom(2));
  await settle();
  expect(listed()).toHaveLength(3);
  dispatch(retryNow());
  await settle(100);
  expect(listed()).toHaveLength(4);
  // Request two pages of messages. The second request cancels the first one.
  dispatch(fetchFrom(4));
  dispatch(fetchFrom(3));
  await settle();
  expect(listed().map(([id]) => id)).toEqual([9, 8, 7, 6, 5]);
});

it('marks a message as read immediately, and undoes this if the server refuses', async () => {
  const { dispatch, listed } = setUp();
  dispatch(fetchFrom(0));
  await settle();
  expect(listed()).toEqual([
    [9, false],
    [8, true],
  ]);
  api.markAsRead.mockImplementationOnce(fail);
  dispatch(actions.setReadMessage({ messageId: 9 }));
  expect(listed()[0]).toEqual([9, true]);
  // The user opens another message before the server refuses to mark the first one as read.
  dispatch(actions.setReadMessage({ messageId: 8 }));
  await settle();
  expect(listed()).toEqual([
    [9, false],
    [8, true],
  ]);

  dispatch(actions.setReadMessages());
  expect(listed()[0]).toEqual([9, false]);
  await settle();
  expect(listed()[0]).toEqual([9, true]);
});
