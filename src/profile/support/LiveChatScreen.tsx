import { useState } from 'react';
import { isIOS, selectConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { useAppSelector } from '@/core/store';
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

/** The chat with support, which is a web page of the chat service. */
export const LiveChatScreen = () => {
  const { LIVECHAT_URL, LIVECHAT_LICENCE } = useAppSelector(selectConfig);
  const isPrivate = useIsPrivate();
  const licence = encodeURIComponent(LIVECHAT_LICENCE);
  const uri = `${LIVECHAT_URL}/customer/action/open_chat?license_id=${licence}`;
  return (
    <TitledPage title="live-support">
      {!!LIVECHAT_URL && <PartnerPage uri={uri} hasLoader isPrivate={isPrivate} />}
    </TitledPage>
  );
};
