import { useSetUserSetting } from '@/account/settings';
import { useInject } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { useIsBalanceHidden } from '@/payments/balance-pill/useBalanceFormatter';

/** Whether the balance is hidden, and how to change that: for the user, and for the next start on this device. */
export const useHideBalance = () => {
  const { storage } = useInject(IMMKVStorageServiceTid);
  const { onSetUserSetting } = useSetUserSetting();
  const hideBalance = (balanceHidden: boolean) => {
    onSetUserSetting({ balanceHidden });
    storage?.setBool('balanceHidden', balanceHidden);
  };
  return { isHidden: useIsBalanceHidden(), hideBalance };
};
