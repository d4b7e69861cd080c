import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { SportTabScreenName } from '@/core/navigation';
import { FavoriteEventsScreen } from '@/event-lists/favourites/FavoriteEventsScreen';
import { LineTournamentsScreen } from '@/event-lists/line/tournaments/LineTournamentsScreen';
import { HeaderLineLiveMain } from '@/event-lists/sport-tab/HeaderLineLiveMain';
import { LiveScreen } from '@/event-lists/sport-tab/LiveScreen';

const Tab = createBottomTabNavigator();

const options: BottomTabNavigationOptions = { header: () => <HeaderLineLiveMain />, freezeOnBlur: true };
const noTabBar = () => null;

/**
 * The lists of live, upcoming and favourite matches. They are tabs of a navigator, so that a list appears at once when
 * the user returns to it.
 */
export const SportMenus = () => (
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
