import { Keyboard } from 'react-native';
import { focusField } from '.';

const watchOn = (system: string, listener: (height: number) => void) => {
  const listen = jest.fn();
  jest.isolateModules(() => {
    const { Keyboard, Platform } = require('react-native');
    jest.replaceProperty(Platform, 'OS', system);
    jest.spyOn(Keyboard, 'addListener').mockImplementation(listen);
    require('.').watchKeyboard(listener, () => 48);
  });
  return Object.fromEntries(listen.mock.calls);
};

it.each([
  ['android', 'keyboardDidShow', 288],
  ['ios', 'keyboardWillShow', 336],
])(
  'reports on %s the height of the keyboard including the system’s bar of 48 points',
  (system, shown, height) => {
    const listener = jest.fn();
    watchOn(system, listener)[shown]({ endCoordinates: { height } });
    expect(listener).toHaveBeenCalledWith(336);
  },
);

it.each([
  ['whose keyboard was hidden by the Back button', true, false, ['blur', 'focus']],
  ['whose keyboard is visible', true, true, ['focus']],
  ['without focus', false, false, ['focus']],
])('shows the keyboard for a field %s', (_name, isFocused, isVisible, expected) => {
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(isVisible);
  const calls: string[] = [];
  const [blur, focus] = ['blur', 'focus'].map((name) => () => calls.push(name));
  focusField({ isFocused: () => isFocused, blur, focus } as never);
  expect(calls).toEqual(expected);
});

it.each([
  ['android', 9, 0],
  ['android', -11, 1],
  ['ios', 11, 0],
])(
  'on %s, a finger that moves %d points over a list closes the keyboard %d times',
  (system, distance, times) => {
    jest.isolateModules(() => {
      const { Keyboard, Platform } = require('react-native');
      jest.replaceProperty(Platform, 'OS', system);
      const dismiss = jest.spyOn(Keyboard, 'dismiss').mockReturnValue(undefined);
      const { onTouchStart, onTouchMove } = require('.').closeKeyboardOnDrag;
      onTouchStart?.({ nativeEvent: { pageY: 300 } });
      onTouchMove?.({ nativeEvent: { pageY: 300 + distance } });
      expect(dismiss).toHaveBeenCalledTimes(times);
    });
  },
);
