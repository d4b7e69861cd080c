import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { memo } from 'react';
import { SportTabScreenName } from '@/core/navigation';
import { ComingScreen } from './ComingScreen';
import { mainStackOptions } from './screen-options';

const Stack = createStackNavigator();

const atOnce = { animation: 'timing', config: { duration: 0 } } as const;

/** The three lists take each other's place like tabs of one page. */
const mainGroupOptions: StackNavigationOptions = {
  transitionSpec: { open: atOnce, close: atOnce },
  cardStyleInterpolator: () => ({}),
};

export const SportNavigator = memo(() => (
  <Stack.Navigator initialRouteName={SportTabScreenName.SportLive} screenOptions={mainStackOptions}>
    <Stack.Group screenOptions={mainGroupOptions}>
      <Stack.Screen name={SportTabScreenName.SportLive} component={ComingScreen} />
      <Stack.Screen name={SportTabScreenName.SportLine} component={ComingScreen} />
      <Stack.Screen name={SportTabScreenName.SportFavorite} component={ComingScreen} />
    </Stack.Group>
    <Stack.Screen name={SportTabScreenName.LineEventsList} component={ComingScreen} />
    <Stack.Screen name={SportTabScreenName.LineEvent} component={ComingScreen} />
    <Stack.Screen name={SportTabScreenName.LiveEvent} component={ComingScreen} />
    <Stack.Screen
      name={SportTabScreenName.Head2Head}
      component={ComingScreen}
      options={{ gestureEnabled: false }}
    />
  </Stack.Navigator>
));
