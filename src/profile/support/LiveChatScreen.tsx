import { useEffect, useState } from 'react';
import { selectIsGuest, selectLogOutCount } from '@/account/provider/selectors';
import { isAndroid, isIOS, selectConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { useAppSelector } from '@/core/store';
import { restartApp } from '@/platform/restart';
import { canIsolatePages } from '@/platform/web-view/can-isolate-pages';
import { WebView } from '@/ui/web-view';
import { TitledPage } from '../page/TitledPage';
import { PartnerPage } from './PartnerPage';

/** The storage key for the id of the first user who has opened the chat on this iPhone or in this browser. */
const FIRST_USER_KEY = 'firstChatUser';

/**
 * Returns whether to hide the conversation from the next user. On iPhones and in browsers, the app can't delete the
 * conversation at log-out. So only the first user of the chat keeps it.
 */
const useIsPrivate = () => {
  const { storage, userStorage } = useInject(IMMKVStorageServiceTid);
  const isGuest = useAppSelector(selectIsGuest);
  const [isPrivate] = useState(() => {
    if (!isIOS && !canIsolatePages) return false;
    // On iPhones, guests never keep the conversation. In browsers, they keep it until a user has opened the chat.
    // Otherwise, somebody who can't log in would lose the conversation by reloading the page.
    if (isGuest && !isIOS) return !!storage?.getString(FIRST_USER_KEY);
    const userId = userStorage?.getUser();
    if (!userId || !storage) return true;
    if (!storage.getString(FIRST_USER_KEY)) storage.setString(FIRST_USER_KEY, userId);
    // Read the id again, because a full device may not have stored it.
    return storage.getString(FIRST_USER_KEY) !== userId;
  });
  return isPrivate;
};

/** How often users had logged out in this tab when somebody first opened a private chat. */
let logOutCountOfChat: number | undefined;

/**
 * Reloads the app if another user has opened a private chat in this tab before, and returns true until then. Browsers
 * delete the conversation only when the app is reloaded. Don't reload at log-out, because this would stop orders that are
 * still being sent, and remove messages.
 */
const useReloadForNextUser = (isPrivate: boolean) => {
  const logOutCount = useAppSelector(selectLogOutCount);
  const [isReloading] = useState(() => {
    if (!isPrivate || !canIsolatePages) return false;
    logOutCountOfChat ??= logOutCount;
    return logOutCountOfChat !== logOutCount;
  });
  useEffect(() => {
    if (isReloading) restartApp();
  }, [isReloading]);
  return isReloading;
};

/**
 * The storage key for the id of the last user who has opened the chat on this Android phone. All guests count as one
 * user.
 */
const LAST_USER_KEY = 'lastChatUser';
const GUEST = 'guest';

/** A page that deletes the conversation, and then sends a message to the app. */
const CLEARING_PAGE = '<script>localStorage.clear(); ReactNativeWebView.postMessage("cleared")</script>';

/**
 * Returns whether the phone may still store the conversation of another user, and a function to call when it has been
 * deleted. On Android, a log-out deletes only the cookies of web pages, and the chat also stores data elsewhere.
 */
const useOldConversation = () => {
  const { storage, userStorage } = useInject(IMMKVStorageServiceTid);
  const isGuest = useAppSelector(selectIsGuest);
  // Right after the first log-in, the id of the user is still unknown. Delete the conversation in this case, too.
  const [user = ''] = useState(() => userStorage?.getUser() ?? (isGuest ? GUEST : undefined));
  const [isStored, setIsStored] = useState(
    () => isAndroid && (!user || storage?.getString(LAST_USER_KEY) !== user),
  );
  const handleCleared = () => {
    // Remove the last user first, because a full device may not store the new one.
    storage?.remove(LAST_USER_KEY);
    storage?.setString(LAST_USER_KEY, user);
    setIsStored(false);
  };
  return [isStored, handleCleared] as const;
};

/** The chat with support, which is a web page of the chat service. */
export const LiveChatScreen = () => {
  const { LIVECHAT_URL, LIVECHAT_LICENCE } = useAppSelector(selectConfig);
  const isPrivate = useIsPrivate();
  const isReloading = useReloadForNextUser(isPrivate);
  const [hasOldConversation, handleCleared] = useOldConversation();
  const licence = encodeURIComponent(LIVECHAT_LICENCE);
  const uri = `${LIVECHAT_URL}/customer/action/open_chat?license_id=${licence}`;
  const page = hasOldConversation ? (
    <WebView
      source={{ html: CLEARING_PAGE, baseUrl: LIVECHAT_URL }}
      onMessage={handleCleared}
      setError={() => {}}
    />
  ) : (
    <PartnerPage uri={uri} hasLoader isPrivate={isPrivate} />
  );
  return <TitledPage title="live-support">{!!LIVECHAT_URL && !isReloading && page}</TitledPage>;
};
