import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, screen } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import { container } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { mainStackOptions, useModalCardOptions } from './screen-options';

jest.mock('@/platform/operating-system', () => ({ isAndroid: true, isIOS: false }));

const Stack = createStackNavigator();
const close = jest.fn();

const Form = () => {
  useEffect(() => close, []);
  return <Text>form</Text>;
};

const Screens = observer(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={mainStackOptions}>
      <Stack.Group screenOptions={useModalCardOptions()}>
        <Stack.Screen name="Form" component={Form} />
      </Stack.Group>
    </Stack.Navigator>
  </NavigationContainer>
));

/** Returns the distance between the top of the window and the open card. */
const getTop = () => {
  let view = screen.getByText('form').parent;
  while (view && StyleSheet.flatten(view.props.style)?.marginTop === undefined) view = view.parent;
  return StyleSheet.flatten(view?.props.style).marginTop;
};

it('moves an open card below the status bar on Android when its height becomes known', () => {
  const layout = container.get(ILayoutServiceTid);
  renderInKit(<Screens />);
  expect(getTop()).toBe(0);
  act(() => layout.setInsets({ top: 24, bottom: 0 }));
  expect(getTop()).toBe(24);
  expect(close).not.toHaveBeenCalled();
});
