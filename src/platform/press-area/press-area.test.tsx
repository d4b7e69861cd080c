import { act, render, screen } from '@testing-library/react-native';
import { PressArea } from '.';

it.each([
  ['presses a button that stays enabled until the finger is lifted', false, 1],
  ['ignores a press if the button is disabled before the finger is lifted', true, 0],
])('%s', (_name, disabled, presses) => {
  const onPress = jest.fn();
  const draw = (isDisabled: boolean) => <PressArea testID="odd" disabled={isDisabled} onPress={onPress} />;
  render(draw(false));
  const touch = { persist: () => {}, currentTarget: 1, nativeEvent: { pageX: 1, pageY: 1 } };
  act(() => screen.getByTestId('odd').props.onResponderGrant(touch));
  screen.rerender(draw(disabled));
  act(() => screen.getByTestId('odd').props.onResponderRelease(touch));
  expect(onPress).toHaveBeenCalledTimes(presses);
});
