import { useMemo } from 'react';
import { type ITabsModel, TopTabNavigator } from '@/ui/top-tabs';

/**
 * Creates one tab for each sport. `component` is the content of each tab's page. Omit it if you only need the tab bar.
 */
export const createSportTabs = (
  routeName: string,
  sportIds: readonly number[],
  component?: ITabsModel['component'],
): ITabsModel[] =>
  sportIds.map((sportId) => ({
    routeName,
    uniqId: String(sportId),
    tabProps: { el: { id: String(sportId) }, hasBackground: true },
    screenParams: { sportId },
    component,
  }));

interface SportPagesProps {
  routeName: string;
  sportIds: readonly number[];
  /** The content of each page: the events or tournaments of one sport. */
  component: ITabsModel['component'];
  initialRoute?: string;
}

/** One page for each sport. The user swipes between them, or selects a sport in the header. */
export const SportPages = ({ routeName, sportIds, component, initialRoute }: SportPagesProps) => {
  const tabs = useMemo(
    () => createSportTabs(routeName, sportIds, component),
    [routeName, sportIds, component],
  );
  return <TopTabNavigator tabs={tabs} hideTabBar initialRoute={initialRoute} screenOptions={screenOptions} />;
};

const screenOptions = {
  lazy: true,
  lazyPreloadDistance: 1,
  // Switch between sports without an animation, because it would show all pages between the current and the selected
  // sport. Swipes are still animated.
  animationEnabled: false,
};
