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
 * The live, the line and the favourite events, as tabs of one page: the header switches them. Each stays as it was
 * left, while a stack would take down the one that is left for another below it.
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
