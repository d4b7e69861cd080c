import { useSetUserSetting } from '@/account/settings';
import { useInject } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { useIsBalanceHidden } from '@/payments/balance-pill/useBalanceFormatter';

/**
 * Returns whether the balance is hidden, and a function that changes this. The choice is stored on the server, and on
 * the device until the server has it.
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
