import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import { useLoadDeferred } from '@/app/start-up/useLoadDeferred';
import { FastOrdinarOpener } from '@/bet-slip/fast-panel/FastOrdinarOpener';
import { BottomMenuTabsScreenName } from '@/core/navigation';
import { titleListeners } from '@/ui/page-title';
import { ScreenContainer, screenLayout } from '@/ui/screen';
import { useTokenSubTheme } from '@/ui/theme';
import { useScreenKeys } from '../useScreenKeys';
import { BottomTabs } from './BottomTabs';
import { mainTabs } from './main-tabs';

const Tab = createBottomTabNavigator();

/** The main screen with the bottom tabs. The system's back button returns to the previously visited tab. */
export const MainScreen = observer(() => {
  useLoadDeferred();
  const getKey = useScreenKeys();
  return (
    <ScreenContainer hasBottomInset bottomInsetColor={useTokenSubTheme().Surface.BgSecondary}>
      <Tab.Navigator
        initialRouteName={BottomMenuTabsScreenName.HomeTab}
        backBehavior="history"
        screenOptions={{ headerShown: false }}
        screenLayout={screenLayout}
        screenListeners={titleListeners}
        tabBar={({ state }) => <BottomTabs tabs={mainTabs} state={state} />}
      >
        {mainTabs.map(({ name, Component }) => (
          <Tab.Screen key={name} name={name} component={Component} navigationKey={getKey(name)} />
        ))}
      </Tab.Navigator>
      <FastOrdinarOpener />
    </ScreenContainer>
  );
});
