import { selectLogOutCount } from '@/account/provider/selectors';
import { BottomMenuTabsScreenName, CommonScreenName } from '@/core/navigation';
import { useAppSelector } from '@/core/store';

/** These screens stay open after log-out. */
const SCREENS_WITHOUT_USER_DATA: ReadonlySet<string> = new Set([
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
 * Returns a function that gives each screen a `navigationKey`. After log-out, this key changes for all screens that may
 * contain the user's data, such as the form for a new password. The navigator then closes these screens.
 */
export const useScreenKeys = () => {
  const logOutCount = useAppSelector(selectLogOutCount);
  return (screen: string) => (SCREENS_WITHOUT_USER_DATA.has(screen) ? undefined : `after ${logOutCount}`);
};
