import { useState } from 'react';
import { selectIsGuest } from '@/account/provider/selectors';
import { isAndroid, isIOS, selectConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { useAppSelector } from '@/core/store';
import { WebView } from '@/ui/web-view';
import { TitledPage } from '../page/TitledPage';
import { PartnerPage } from './PartnerPage';

/** The storage key for the id of the first user who has opened the chat on this iPhone. */
const FIRST_USER_KEY = 'firstChatUser';

/**
 * Returns whether the chat must forget the conversation when the user leaves the screen. On iPhones, the app can't
 * delete the conversation at log-out. So only the first user of the chat keeps it, and guests never do.
 */
const useIsPrivate = () => {
  const { storage, userStorage } = useInject(IMMKVStorageServiceTid);
  const [isPrivate] = useState(() => {
    if (!isIOS) return false;
    const userId = userStorage?.getUser();
    if (!userId || !storage) return true;
    if (!storage.getString(FIRST_USER_KEY)) storage.setString(FIRST_USER_KEY, userId);
    // Read the id again, because a full device may not have stored it.
    return storage.getString(FIRST_USER_KEY) !== userId;
  });
  return isPrivate;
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
  return <TitledPage title="live-support">{!!LIVECHAT_URL && page}</TitledPage>;
};
