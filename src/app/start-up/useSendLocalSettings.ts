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
 * Tells the user's settings what was chosen on this device, and tells them again after each sign-in. What nobody has
 * chosen is left out, or it would undo the server's.
 */
export const useSendLocalSettings = () => {
  const { storage } = useInject(IMMKVStorageServiceTid);
  const { currentSubTheme } = useInject(ISubThemeServiceTid);
  const accountId = useAppSelector(selectAccountId);
  const { onSetUserSetting } = useSetUserSetting();

  // The theme alone: the server may have refused another choice meanwhile, and the user has seen that.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new theme is stored as it is chosen
  useEffect(() => {
    const choice = readTheme(storage);
    if (choice.layoutTheme) onSetUserSetting(choice);
  }, [storage, currentSubTheme, onSetUserSetting]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-in carries the choices to another account
  useEffect(() => {
    const choices = readTheme(storage);
    const balanceHidden = storage?.getBool('balanceHidden');
    if (balanceHidden !== undefined) choices.balanceHidden = balanceHidden;
    // In one request: of two, only the later one's answer would be taken.
    if (Object.keys(choices).length > 0) onSetUserSetting(choices);
  }, [storage, accountId, onSetUserSetting]);
};
