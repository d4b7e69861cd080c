import { act } from '@testing-library/react-native';
import { configProviderActions, configProviderReducer } from '@/core/config';
import { container } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { storageProviderActions, storageProviderReducer } from '@/core/storage/slice';
import { store } from '@/core/store';
import * as system from '@/platform/operating-system';
import * as isolation from '@/platform/web-view/can-isolate-pages';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { WebView } from '@/ui/web-view';
import { LiveChatScreen } from './LiveChatScreen';

jest.mock('@/ui/web-view', () => ({ WebView: jest.fn(() => null) }));
jest.mock('@/platform/web-view/can-isolate-pages', () => ({ __esModule: true, canIsolatePages: false }));
jest.mock('@/platform/operating-system', () => ({ __esModule: true, isAndroid: false, isIOS: true }));

store.injectReducer('configProvider', configProviderReducer);
const config = { LIVECHAT_URL: 'https://chat.test', LIVECHAT_LICENCE: '1' };
store.dispatch(configProviderActions.setConfig({ config }));
const storage = container.get(IMMKVStorageServiceTid);
storage.init();

const getPage = () => jest.mocked(WebView).mock.lastCall?.[0];

it('keeps the conversation of the first user on an iPhone, but not those of guests and other users', () => {
  const keepsConversation = (id?: string) => {
    if (id) storage.userStorage?.setUser(id);
    else storage.userStorage?.logOut();
    renderInKit(<LiveChatScreen />).unmount();
    return !getPage()?.isPrivate;
  };
  const visits = [undefined, 'first', undefined, 'second', 'first'];
  expect(visits.map(keepsConversation)).toEqual([false, true, false, false, true]);
});

it('keeps the conversation of the first user in browsers, and that of guests until then', () => {
  jest.replaceProperty(system, 'isIOS', false);
  const browser = jest.replaceProperty(isolation, 'canIsolatePages', true as never);
  storage.storage?.remove('firstChatUser');
  store.injectReducer('storageProvider', storageProviderReducer);
  const keepsConversation = (id?: string) => {
    const refreshToken = id === undefined ? undefined : '"token"';
    store.dispatch(storageProviderActions.setInitialValues({ storage: { refreshToken } }));
    if (id) storage.userStorage?.setUser(id);
    else storage.userStorage?.logOut();
    renderInKit(<LiveChatScreen />).unmount();
    return !getPage()?.isPrivate;
  };
  const withoutProfile = '';
  const visits = [undefined, withoutProfile, 'first', undefined, 'second', 'first'];
  expect(visits.map(keepsConversation)).toEqual([true, false, true, false, false, true]);
  browser.replaceValue(false as never);
  expect(visits.map(keepsConversation)).not.toContain(false);
});

it('deletes the conversation on Android before another user opens the chat', () => {
  jest.replaceProperty(system, 'isAndroid', true);
  jest.replaceProperty(system, 'isIOS', false);
  store.injectReducer('storageProvider', storageProviderReducer);

  /** Opens the chat. Returns false if the app deletes the conversation first. */
  const keepsConversation = (user: string, waits: boolean) => {
    const refreshToken = user === 'guest' ? undefined : '"token"';
    store.dispatch(storageProviderActions.setInitialValues({ storage: { refreshToken } }));
    if (['guest', 'user without profile'].includes(user)) storage.userStorage?.logOut();
    else storage.userStorage?.setUser(user);
    const { unmount } = renderInKit(<LiveChatScreen />);
    const isKept = 'uri' in (getPage()?.source ?? {});
    if (!isKept) expect(getPage()?.source).toMatchObject({ baseUrl: 'https://chat.test' });
    if (!isKept && waits) act(() => getPage()?.onMessage?.({ nativeEvent: { data: '' } }));
    expect('uri' in (getPage()?.source ?? {})).toBe(waits);
    unmount();
    return isKept;
  };
  const visits: [user: string, waits: boolean, isKept: boolean][] = [
    ['first', true, false],
    ['first', true, true],
    ['guest', true, false],
    ['guest', true, true],
    // The user leaves the screen before the conversation has been deleted.
    ['second', false, false],
    ['second', true, false],
    ['second', true, true],
    ['user without profile', true, false],
    ['user without profile', true, false],
    ['guest', true, false],
  ];
  for (const [user, waits, isKept] of visits) expect(keepsConversation(user, waits)).toBe(isKept);
});
