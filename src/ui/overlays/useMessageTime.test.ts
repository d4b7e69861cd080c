import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useMessageTime } from './useMessageTime';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const begin = (waiting = 0) => {
  const onOver = jest.fn();
  const { result, rerender } = renderHook(
    (props: { waiting: number }) => useMessageTime({ ...props, durationMs: 3500, onOver }),
    { initialProps: { waiting } },
  );
  return { turn: () => result.current, waitFor: (count: number) => rerender({ waiting: count }), onOver };
};

it('ends a message after its time, and calls onOver once even if several animations end', () => {
  const { turn, onOver } = begin();
  pass(3499);
  expect(turn().phase).toBe('shown');
  pass(1);
  expect(turn().phase).toBe('leaving');
  turn().finish();
  turn().finish();
  expect(onOver).toHaveBeenCalledTimes(1);
});

it('ends a message early for a newer one, but not for messages that were already waiting', () => {
  const { turn, waitFor } = begin(2);
  pass(1000);
  expect(turn().phase).toBe('shown');
  waitFor(3);
  expect(turn().phase).toBe('displaced');
});

it('waits for the animation of a message that the user has swiped away', () => {
  const { turn, waitFor, onOver } = begin();
  pass(3400);
  act(() => turn().fly());
  pass(500);
  waitFor(1);
  expect(turn().phase).toBe('flying');
  expect(onOver).not.toHaveBeenCalled();
});

it('shows a message again if swiping it away was interrupted', () => {
  const { turn } = begin();
  act(() => turn().fly());
  pass(1000);
  expect(turn().phase).toBe('shown');
  pass(3500);
  expect(turn().phase).toBe('leaving');
});

it('restarts a message’s time when the user returns to the app, even if newer messages have arrived', () => {
  let listener = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, given) => {
    listener = given as () => void;
    return { remove: () => {} } as never;
  });
  const show = (currentState: string) =>
    act(() => {
      Object.assign(AppState, { currentState });
      listener();
    });
  const { turn, waitFor } = begin();
  pass(3000);
  show('background');
  pass(60_000);
  waitFor(1);
  expect(turn().phase).toBe('shown');
  show('active');
  pass(3499);
  expect(turn().phase).toBe('shown');
  pass(1);
  expect(turn().phase).toBe('leaving');
});
