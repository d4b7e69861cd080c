import { useMemo } from 'react';
import { type ITabsModel, TopTabNavigator } from '@/ui/top-tabs';
import { createSportTabs } from './sport-tabs';

interface SportPagesProps {
  routeName: string;
  sportIds: readonly number[];
  /** The list of one sport. */
  component: ITabsModel['component'];
  initialRoute?: string;
}

/** A page a sport, to swipe between. The sport header has the bar that leads to them. */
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
  // The way to a sport far off would lead past all those between. A swipe glides all the same.
  animationEnabled: false,
};
