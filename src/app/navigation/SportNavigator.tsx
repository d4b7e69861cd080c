import { createStackNavigator } from '@react-navigation/stack';
import { memo } from 'react';
import { SportTabScreenName } from '@/core/navigation';
import { LineScreen } from '@/event-lists/line/events/LineScreen';
import { EventHeadToHeadScreen } from '@/event-screen/widgets/EventHeadToHeadScreen';
import { getEventRouteId } from '@/sports-data/open-event/event-route';
import { titleListeners } from '@/ui/page-title';
import { screenLayout } from '@/ui/screen';
import { LineEventScreen, LiveEventScreen } from './later-screens';
import { SportMenus } from './SportMenus';
import { edgeOptions, mainStackOptions } from './screen-options';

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
