import { useSetUserSetting } from '@/account/settings';
import { useInject } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { useIsBalanceHidden } from '@/payments/balance-pill/useBalanceFormatter';

/**
 * Returns whether the balance is hidden, and a function that changes this. The function sends the choice to the server,
 * and also stores it on the device in case the request fails.
 */
export const useHideBalance = () => {
  const { storage } = useInject(IMMKVStorageServiceTid);
  const { onSetUserSetting } = useSetUserSetting();
  const hideBalance = (balanceHidden: boolean) => {
    onSetUserSetting({ balanceHidden });
    storage?.setBool('balanceHidden', balanceHidden);
  };
  return { isHidden: useIsBalanceHidden(), hideBalance };
};
