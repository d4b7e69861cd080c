import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { Touchable } from '@/ui/touchable';
import { screenLayout } from './screen-layout';

const container = createNavigationContainerRef<ParamListBase>();
const Stack = createStackNavigator();
const Back = () => (
  <Touchable testID="back" onPress={() => container.goBack()}>
    <Text>back</Text>
  </Touchable>
);

it('goes back only one screen if the second tap of a double tap reaches the closed screen', () => {
  const routes = [{ name: 'Home' }, { name: 'Match' }, { name: 'Slip' }];
  renderInKit(
    <NavigationContainer ref={container} initialState={{ index: 2, routes }}>
      <Stack.Navigator screenLayout={screenLayout}>
        {routes.map(({ name }) => (
          <Stack.Screen key={name} name={name} component={Back} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const button = screen.getAllByTestId('back', { includeHiddenElements: true }).at(-1);
  if (!button) throw new Error('There is no way back');
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(container.getCurrentRoute()?.name).toBe('Match');
});
