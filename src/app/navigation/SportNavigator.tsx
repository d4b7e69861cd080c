import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import { memo } from 'react';
import { SportTabScreenName } from '@/core/navigation';
import { FavoriteEventsScreen } from '@/event-lists/favourites/FavoriteEventsScreen';
import { LineScreen } from '@/event-lists/line/events/LineScreen';
import { LineTournamentsScreen } from '@/event-lists/line/tournaments/LineTournamentsScreen';
import { HeaderLineLiveMain } from '@/event-lists/sport-tab/HeaderLineLiveMain';
import { LiveScreen } from '@/event-lists/sport-tab/LiveScreen';
import { EventHeadToHeadScreen } from '@/event-screen/widgets/unused-head-to-head-screen';
import { getEventRouteId } from '@/sports-data/open-event/event-route';
import { titleListeners } from '@/ui/page-title';
import { screenLayout } from '@/ui/screen';
import { LineEventScreen, LiveEventScreen } from './later-screens';
import { edgeOptions, mainStackOptions } from './screen-options';

const Tab = createBottomTabNavigator();

const options: BottomTabNavigationOptions = { header: () => <HeaderLineLiveMain />, freezeOnBlur: true };
const noTabBar = () => null;

/**
 * The lists of live, upcoming and favourite matches. They are tabs of a navigator, so that a list appears at once when
 * the user returns to it.
 */
const SportMenus = () => (
  <Tab.Navigator
    initialRouteName={SportTabScreenName.SportLive}
    backBehavior="history"
    screenOptions={options}
    tabBar={noTabBar}
  >
    <Tab.Screen name={SportTabScreenName.SportLive} component={LiveScreen} />
    <Tab.Screen name={SportTabScreenName.SportLine} component={LineTournamentsScreen} />
    <Tab.Screen name={SportTabScreenName.SportFavorite} component={FavoriteEventsScreen} />
  </Tab.Navigator>
);

const Stack = createStackNavigator();

export const SportNavigator = memo(() => (
  <Stack.Navigator
    screenOptions={mainStackOptions}
    screenLayout={screenLayout}
    screenListeners={titleListeners}
  >
    <Stack.Screen name={SportTabScreenName.SportMenus} component={SportMenus} />
    <Stack.Screen name={SportTabScreenName.LineEventsList} component={LineScreen} />
    <Stack.Screen
      name={SportTabScreenName.LineEvent}
      component={LineEventScreen}
      getId={getEventRouteId}
      options={edgeOptions}
    />
    <Stack.Screen
      name={SportTabScreenName.LiveEvent}
      component={LiveEventScreen}
      getId={getEventRouteId}
      options={edgeOptions}
    />
    <Stack.Screen
      name={SportTabScreenName.Head2Head}
      component={EventHeadToHeadScreen}
      options={{ gestureEnabled: false }}
    />
  </Stack.Navigator>
));
