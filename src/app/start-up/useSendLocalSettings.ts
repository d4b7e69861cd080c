import { useEffect } from 'react';
import { selectAccountId } from '@/account/provider/selectors';
import { useSetUserSetting } from '@/account/settings';
import type { UserSettings } from '@/account/settings/slice';
import { useInject } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { useAppSelector } from '@/core/store';
import { enumIncludes } from '@/core/utils/values';
import { LayoutTheme } from '@/core/wire';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';

/**
 * Tells the user's settings what was chosen on this device, and tells them again after each sign-in. What nobody has
 * chosen is left out, or it would undo the server's.
 */
export const useSendLocalSettings = () => {
  const { storage } = useInject(IMMKVStorageServiceTid);
  const { currentSubTheme } = useInject(ISubThemeServiceTid);
  const accountId = useAppSelector(selectAccountId);
  const { onSetUserSetting } = useSetUserSetting();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new theme is stored as it is chosen
  useEffect(() => {
    const choices: UserSettings = {};
    const balanceHidden = storage?.getBool('balanceHidden');
    const layoutTheme = storage?.getString('currentSubTheme');
    if (balanceHidden !== undefined) choices.balanceHidden = balanceHidden;
    if (enumIncludes(LayoutTheme, layoutTheme)) choices.layoutTheme = layoutTheme;
    // In one request: of two, only the later one's answer would be taken.
    if (Object.keys(choices).length > 0) onSetUserSetting(choices);
  }, [storage, currentSubTheme, accountId, onSetUserSetting]);
};
