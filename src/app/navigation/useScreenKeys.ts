import { selectLogOutCount } from '@/account/provider/selectors';
import { BottomMenuTabsScreenName, CommonScreenName } from '@/core/navigation';
import { useAppSelector } from '@/core/store';

/** They hold nothing that a user could leave behind. */
const SCREENS_OF_ALL: ReadonlySet<string> = new Set([
  CommonScreenName.Boot,
  CommonScreenName.Main,
  BottomMenuTabsScreenName.HomeTab,
  BottomMenuTabsScreenName.SportTab,
  BottomMenuTabsScreenName.ProfileTab,
  CommonScreenName.Profile,
  CommonScreenName.CodePass,
  CommonScreenName.Authorization,
  CommonScreenName.Unauthorized,
  CommonScreenName.Results,
  CommonScreenName.Statistics,
  CommonScreenName.FAQ,
  CommonScreenName.About,
  CommonScreenName.RefundPolicy,
  CommonScreenName.LanguageChange,
]);

/**
 * Gives each screen the key by which its navigator knows whose it is. When a user goes, his screens close, and his tabs
 * begin anew: forms, frames and fields keep what the store has forgotten.
 */
export const useScreenKeys = () => {
  const logOutCount = useAppSelector(selectLogOutCount);
  return (screen: string) => (SCREENS_OF_ALL.has(screen) ? undefined : `after ${logOutCount}`);
};
