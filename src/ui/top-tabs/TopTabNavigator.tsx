import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ignoreClickAfterDrag } from '@/platform/click-after-drag';
import { hideFromScreenReaders } from '@/platform/hide-from-readers';
import { verticalScrollOnly } from '@/platform/touch-action';
import { screenLayout } from '../screen/screen-layout';
import { getTabKey, type ITabsModel } from './tab-model';
import { ITopTabNavigatorVMTid, type TopTabNavigatorVM } from './top-tab-navigator-vm';
import { usePageFocus } from './usePageFocus';
import { useTabsAfterScrolling } from './useTabsAfterScrolling';

interface TopTabNavigatorProps {
  tabs: readonly ITabsModel[];
  hideTabBar?: boolean;
  initialRoute?: string;
  screenOptions?: MaterialTopTabNavigationOptions;
  /** Unmounts the content of screens that are more than two tabs away from the focused one. */
  activateOnlyNearbyScreens?: boolean;
}

const Tab = createMaterialTopTabNavigator();
const noTabBar = () => null;

interface NearbyScreenProps extends PropsWithChildren {
  vm: TopTabNavigatorVM;
  name: string;
  touches: ReturnType<typeof useTabsAfterScrolling>['touches'];
}

/**
 * The screen of one tab. While a nearby tab is open, this screen is drawn too, because the user can swipe to it.
 * Keyboards and screen readers only reach the screen of the open tab.
 */
const NearbyScreen = observer(({ vm, name, touches, children }: NearbyScreenProps) => {
  const { page, isHidden } = usePageFocus(name);
  const state = vm.screenState.find((screen) => screen.name === name);
  return (
    <View ref={page} {...touches} {...hideFromScreenReaders(isHidden)} style={styles.fill}>
      {state?.isActive === false ? null : children}
    </View>
  );
});

/** A navigator with one screen for each tab. The user swipes between the screens. */
export const TopTabNavigator = ({
  tabs: allTabs,
  hideTabBar,
  initialRoute,
  screenOptions,
  activateOnlyNearbyScreens,
}: TopTabNavigatorProps) => {
  const { tabs, touches } = useTabsAfterScrolling(allTabs);
  const injected = useInject(ITopTabNavigatorVMTid);
  const [vm] = useState(injected);
  useEffect(() => vm.init(tabs, activateOnlyNearbyScreens), [vm, tabs, activateOnlyNearbyScreens]);

  // Ignore the initial route if its tab no longer exists, for example because the sport has no more matches today.
  const hasInitialRoute = tabs.some((tab) => getTabKey(tab) === initialRoute);

  return (
    <Tab.Navigator
      initialRouteName={hasInitialRoute ? initialRoute : undefined}
      screenOptions={screenOptions}
      screenLayout={screenLayout}
      screenListeners={{ focus: vm.onFocus, swipeEnd: ignoreClickAfterDrag }}
      tabBar={hideTabBar ? noTabBar : undefined}
      pagerStyle={verticalScrollOnly}
    >
      {tabs.map((tab) => {
        const name = getTabKey(tab);
        const { component: Screen } = tab;
        return (
          <Tab.Screen key={name} name={name} initialParams={tab.screenParams}>
            {({ route }) => (
              <NearbyScreen vm={vm} name={name} touches={touches}>
                {Screen && <Screen route={route} />}
              </NearbyScreen>
            )}
          </Tab.Screen>
        );
      })}
    </Tab.Navigator>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
