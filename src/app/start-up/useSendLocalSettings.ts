import { useEffect } from 'react';
import { selectAccountId } from '@/account/provider/selectors';
import { useSetUserSetting } from '@/account/settings';
import type { UserSettings } from '@/account/settings/slice';
import { useInject } from '@/core/ioc';
import { IMMKVStorageServiceTid, type MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { useAppSelector } from '@/core/store';
import { enumIncludes } from '@/core/utils/values';
import { LayoutTheme } from '@/core/wire';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';

const readTheme = (storage: MMKVStorageService['storage']): UserSettings => {
  const layoutTheme = storage?.getString('currentSubTheme');
  return enumIncludes(LayoutTheme, layoutTheme) ? { layoutTheme } : {};
};

/**
 * Sends the settings that were changed on this device to the server, and repeats this after each log-in. Other settings
 * are left out, because they would replace the user's settings on the server.
 */
export const useSendLocalSettings = () => {
  const { storage } = useInject(IMMKVStorageServiceTid);
  const { currentSubTheme } = useInject(ISubThemeServiceTid);
  const accountId = useAppSelector(selectAccountId);
  const { onSetUserSetting } = useSetUserSetting();

  // When the theme changes, send only the theme. The server may have another value for `balanceHidden`, and a change of
  // the theme must not hide or show the balance.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `readTheme` reads the new theme from the storage
  useEffect(() => {
    const choice = readTheme(storage);
    if (choice.layoutTheme) onSetUserSetting(choice);
  }, [storage, currentSubTheme, onSetUserSetting]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again after each sign-in
  useEffect(() => {
    const choices = readTheme(storage);
    const balanceHidden = storage?.getBool('balanceHidden');
    if (balanceHidden !== undefined) choices.balanceHidden = balanceHidden;
    if (Object.keys(choices).length > 0) onSetUserSetting(choices);
  }, [storage, accountId, onSetUserSetting]);
};
