import { act, render, screen } from '@testing-library/react-native';
import { PressArea } from '.';

const touch = (timestamp = 0, pageX = 1) => ({
  persist: () => {},
  currentTarget: 1,
  nativeEvent: { pageX, pageY: 1, timestamp },
});

it.each([
  ['presses a button that stays enabled until the finger is lifted', false, 1],
  ['ignores a press if the button is disabled before the finger is lifted', true, 0],
])('%s', (_name, disabled, presses) => {
  const onPress = jest.fn();
  const draw = (isDisabled: boolean) => <PressArea testID="odd" disabled={isDisabled} onPress={onPress} />;
  render(draw(false));
  act(() => screen.getByTestId('odd').props.onResponderGrant(touch()));
  screen.rerender(draw(disabled));
  act(() => screen.getByTestId('odd').props.onResponderRelease(touch()));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

it.each<[string, string[], (props: Record<string, (event: object) => void>) => void]>([
  ['a finger that stays down', ['long press'], () => {}],
  ['a short tap that a busy phone handles late', ['press'], ({ onTouchEnd }) => onTouchEnd?.(touch(150))],
  ['a long press whose end is handled late', ['long press'], ({ onTouchEnd }) => onTouchEnd?.(touch(2200))],
  ['a finger that has moved away', [], ({ onTouchMove }) => onTouchMove?.(touch(300, 40))],
  ['a press that the system has cancelled', [], ({ onTouchCancel }) => onTouchCancel?.(touch(300))],
])(
  'when the timer of a long press has run, recognises %s as %j',
  async (_name, calls, handleWaitingTouch) => {
    jest.useFakeTimers();
    const handled: string[] = [];
    render(
      <PressArea
        testID="odd"
        delayLongPress={2000}
        onPress={() => handled.push('press')}
        onLongPress={() => handled.push('long press')}
      />,
    );
    const { props } = screen.getByTestId('odd');
    act(() => props.onResponderGrant(touch()));
    act(() => jest.advanceTimersByTime(1700));
    act(() => handleWaitingTouch(props));
    await act(() => jest.advanceTimersByTimeAsync(300));
    expect(handled).toEqual(calls);
    jest.useRealTimers();
  },
);
