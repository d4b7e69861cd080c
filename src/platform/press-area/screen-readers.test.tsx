import { render, screen } from '@testing-library/react-native';
import type { View } from 'react-native';
import * as system from '../operating-system';
import { PressArea, type PressAreaProps } from '.';

jest.mock('../operating-system', () => ({ __esModule: true, isAndroid: false }));

const { default: RealView }: { default: typeof View } = jest.requireActual(
  'react-native/Libraries/Components/View/View',
);

/** Returns what the native component receives. In tests, React Native's `View` doesn't convert its props. */
const getNativeProps = (props: PressAreaProps) => {
  render(<PressArea testID="area" {...props} />);
  render(<RealView {...screen.getByTestId('area').props} />);
  return screen.getByTestId('area').props;
};

it.each([
  ['presses an area', {}, 1],
  ['presses an area that the Tab key skips', { tabIndex: -1 } as const, 1],
  ['ignores a disabled area', { disabled: true }, 0],
])('lets VoiceOver press an area itself, not its middle: %s', (_, props, presses) => {
  const onPress = jest.fn();
  getNativeProps({ onPress, ...props }).onAccessibilityTap();
  expect(onPress).toHaveBeenCalledTimes(presses);
});

describe('on Android', () => {
  beforeEach(() => void jest.replaceProperty(system, 'isAndroid', true));
  afterEach(() => jest.restoreAllMocks());

  // React Native adds the listener that TalkBack calls only to focusable views.
  it.each([
    ['presses an area that the Tab key skips', {}, { focusable: true }],
    [
      'ignores an area around a text field',
      { accessible: false },
      { focusable: false, importantForAccessibility: 'no' },
    ],
  ])('TalkBack %s', (_, props, nativeProps) => {
    expect(getNativeProps({ tabIndex: -1, ...props })).toMatchObject(nativeProps);
  });

  it('never describes an area as busy, because the word would stay for ever', () => {
    expect(getNativeProps({ 'aria-busy': true }).accessibilityState?.busy).toBeUndefined();
  });
});
