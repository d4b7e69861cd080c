import { useEffect } from 'react';
import { ICouponSettingsServiceTid } from '@/bet-slip/services/coupon-settings-service';
import { IFavoriteAmountsServiceTid } from '@/bet-slip/services/favorite-amounts-service';
import { IQuickBetServiceTid } from '@/bet-slip/services/quick-bet-service';
import { useInject } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { IChangeAppIconServiceTid } from '@/profile/app-icon/change-app-icon-service';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';

/** Lets the services read what the user chose in earlier runs, once the store of it is open. */
export const useInitLocalData = () => {
  const { storage } = useInject(IMMKVStorageServiceTid);
  const theme = useInject(ISubThemeServiceTid);
  const appIcon = useInject(IChangeAppIconServiceTid);
  const favoriteAmounts = useInject(IFavoriteAmountsServiceTid);
  const couponSettings = useInject(ICouponSettingsServiceTid);
  const quickBet = useInject(IQuickBetServiceTid);
  useEffect(() => {
    if (!storage) return;
    for (const service of [theme, appIcon, favoriteAmounts, couponSettings, quickBet]) service.init();
  }, [storage, theme, appIcon, favoriteAmounts, couponSettings, quickBet]);
};
