import { useEffect, useLayoutEffect } from 'react';
import { ICodePassStoreTid } from '@/account/lock/code-pass-store';
import { selectAccountUser } from '@/account/provider/selectors';
import { ICouponSettingsServiceTid } from '@/bet-slip/services/coupon-settings-service';
import { IFavoriteAmountsServiceTid } from '@/bet-slip/services/favorite-amounts-service';
import { IQuickBetServiceTid } from '@/bet-slip/services/quick-bet-service';
import { useInject } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { useAppSelector } from '@/core/store';
import { IChangeAppIconServiceTid } from '@/profile/app-icon/change-app-icon-service';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';

/** Lets services read the stored choices of earlier runs. */
export const useInitLocalData = () => {
  const { storage, userStorage } = useInject(IMMKVStorageServiceTid);
  const theme = useInject(ISubThemeServiceTid);
  const appIcon = useInject(IChangeAppIconServiceTid);
  const favoriteAmounts = useInject(IFavoriteAmountsServiceTid);
  const couponSettings = useInject(ICouponSettingsServiceTid);
  const quickBet = useInject(IQuickBetServiceTid);
  const codePass = useInject(ICodePassStoreTid);
  const userId = useAppSelector((state) => selectAccountUser(state)?.id);

  useEffect(() => {
    if (!storage) return;
    for (const service of [theme, appIcon, favoriteAmounts, couponSettings, quickBet]) service.init();
  }, [storage, theme, appIcon, favoriteAmounts, couponSettings, quickBet]);

  // Read the user's settings in a layout effect, so that they are ready before other code notices the sign-in.
  // Otherwise, a user who has a PIN would be asked to create one. After log-out, the services keep their values until
  // the next sign-in.
  useLayoutEffect(() => {
    if (!userStorage || !userId) return;
    userStorage.setUser(userId);
    for (const service of [codePass, favoriteAmounts, couponSettings, quickBet]) service.init();
  }, [userStorage, userId, codePass, favoriteAmounts, couponSettings, quickBet]);
};
