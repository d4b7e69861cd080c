import { BottomMenuTabsScreenName, HomeNavigatorScreenName, type NavigationService } from '@/core/navigation';

/**
 * Closes all payment screens and opens the list of matches in the home tab. Called when the user closes the result of a
 * deposit or withdrawal. If the result has arrived late, the user may already be reading a match in the home tab. This
 * match then stays open.
 */
export const openHome = ({ currentRoute, navigate }: NavigationService) => {
  const isInHomeTab = !!currentRoute && currentRoute.name in HomeNavigatorScreenName;
  navigate(
    BottomMenuTabsScreenName.HomeTab,
    isInHomeTab ? undefined : { screen: HomeNavigatorScreenName.Home },
  );
};
