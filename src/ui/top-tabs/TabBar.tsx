import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EAPP_METRICA_EVENTS, IAppMetricaServiceTid } from '@/core/analytics';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid, type ScreenName } from '@/core/navigation';
import { type HapticFeedbackType, IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { getListRole } from '@/platform/list-role';
import { useSidewaysScroll } from '@/platform/sideways-scroll';
import { getTabKey, type ITabsModel, isDynamicTab } from './tab-model';
import { addWaitingTabs } from './useTabsAfterScrolling';

export const EGetCurrentRouteType = { FromRoute: 'FromRoute', LastInAction: 'LastInAction' } as const;
export type EGetCurrentRouteType = keyof typeof EGetCurrentRouteType;

interface TabBarProps {
  tabs: readonly ITabsModel[];
  TabItem: ComponentType<ITabsModel['tabProps'] & { isActive: boolean; onPress: () => void }>;
  /**
   * By default, the tab bar highlights the tab that the user has opened last. Use `FromRoute` if each screen has its
   * own tab bar, which must always highlight the tab of this screen.
   */
  getCurrentRouteType?: EGetCurrentRouteType;
  haptic?: HapticFeedbackType;
  scrollWhenChangeActive?: boolean;
}

const TAB_LENGTH = 48;
const SCROLL_DELAY_MS = 400;

/**
 * Returns the route of the tab that was active last, so that this tab stays highlighted while another screen covers the
 * tabs.
 */
const useLastOwnRoute = (tabs: readonly ITabsModel[], current?: string) => {
  const [last, setLast] = useState<string>();
  const isOwn = current !== last && tabs.some((tab) => getTabKey(tab) === current);
  if (isOwn) setLast(current);
  return isOwn ? current : last;
};

/** A scrollable row of tabs, each of which opens a route. */
export const TabBar = observer(
  ({
    tabs,
    TabItem,
    getCurrentRouteType = EGetCurrentRouteType.LastInAction,
    haptic,
    scrollWhenChangeActive = false,
  }: TabBarProps) => {
    const { currentRoute, navigate, navigateDynamicRoutes } = useInject(INavigationServiceTid);
    const analytics = useInject(IAppMetricaServiceTid);
    const { callHapticFeedback } = useInject(IHapticFeedbackServiceTid);
    const ownRoute = useRoute();
    const list = useRef<FlatList>(null);
    useSidewaysScroll(list);
    const current = useLastOwnRoute(
      tabs,
      getCurrentRouteType === EGetCurrentRouteType.FromRoute ? ownRoute.name : currentRoute?.name,
    );
    const activeIndex = tabs.findIndex((tab) => !tab.host && getTabKey(tab) === current);

    useEffect(() => {
      if (!scrollWhenChangeActive || activeIndex < 0) return;
      const timer = setTimeout(() => list.current?.scrollToIndex({ index: activeIndex }), SCROLL_DELAY_MS);
      return () => clearTimeout(timer);
    }, [scrollWhenChangeActive, activeIndex]);

    const press = (tab: ITabsModel) => {
      if (isDynamicTab(tab)) {
        navigateDynamicRoutes(tab.routeName, tab.uniqId, tab.screenParams, tab.host);
        void analytics.reportEvent(EAPP_METRICA_EVENTS.FILTER_EVENTS, { currentSport: tab.routeName });
      } else {
        navigate(tab.routeName as ScreenName, tab.screenParams as undefined);
      }
      if (haptic) callHapticFeedback(haptic);
    };

    return (
      <FlatList
        ref={list}
        horizontal
        onTouchStart={addWaitingTabs}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        role={getListRole('tablist')}
        data={tabs}
        extraData={current}
        keyExtractor={getTabKey}
        getItemLayout={(_, index) => ({ length: TAB_LENGTH, offset: TAB_LENGTH * index, index })}
        ListHeaderComponent={<View style={styles.start} />}
        renderItem={({ item, index }) => (
          <TabItem {...item.tabProps} isActive={index === activeIndex} onPress={() => press(item)} />
        )}
      />
    );
  },
);

const styles = StyleSheet.create({ start: { width: 12 } });
