import { configProviderActions, configProviderReducer } from '@/core/config';
import { container } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { store } from '@/core/store';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { WebView } from '@/ui/web-view';
import { LiveChatScreen } from './LiveChatScreen';

jest.mock('@/ui/web-view', () => ({ WebView: jest.fn(() => null) }));

store.injectReducer('configProvider', configProviderReducer);
const config = { LIVECHAT_URL: 'https://chat.test', LIVECHAT_LICENCE: '1' };
store.dispatch(configProviderActions.setConfig({ config }));
const storage = container.get(IMMKVStorageServiceTid);
storage.init();

it('keeps the conversation of the first user on an iPhone, but not those of guests and other users', () => {
  const keepsConversation = (id?: string) => {
    if (id) storage.userStorage?.setUser(id);
    else storage.userStorage?.logOut();
    renderInKit(<LiveChatScreen />).unmount();
    return !jest.mocked(WebView).mock.lastCall?.[0].incognito;
  };
  const visits = [undefined, 'first', undefined, 'second', 'first'];
  expect(visits.map(keepsConversation)).toEqual([false, true, false, false, true]);
});
