import { act, renderHook } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { useHeaderDrag } from './useHeaderDrag';

/** In milliseconds. Animations take each timer for a frame here. */
const FRAME = 1;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Drags the header of a page that can scroll so far. The list follows a frame later. */
const startPage = (end: number) => {
  const scroller = { offset: makeMutable(0), goal: makeMutable(0), list: { current: null } };
  const { result } = renderHook(() => useHeaderDrag(scroller, true));
  const { onStart, onUpdate, onEnd } = result.current.drag.handlers;
  const pass = (milliseconds: number) => {
    for (let time = 0; time < milliseconds; time += FRAME) {
      scroller.offset.value = Math.min(Math.max(0, scroller.goal.value), end);
      act(() => jest.advanceTimersByTime(FRAME));
    }
  };
  pass(FRAME);
  return {
    flick: (velocityY: number, rest = 0) => {
      onStart?.({} as never);
      for (const part of [1, 2, 3]) {
        onUpdate?.({ translationY: (part * velocityY * FRAME) / 1000 } as never);
        pass(FRAME);
      }
      pass(rest);
      onEnd?.({ velocityY } as never, true);
    },
    pass,
    isTapHeld: () => result.current.stoppingTap.onStartShouldSetResponderCapture?.({} as never),
  };
};

it.each<[string, { end: number; velocity: number; rest?: number; after: number }, boolean]>([
  ['stops a page that glides', { end: 1000, velocity: -1000, after: 60 }, true],
  ['chooses when it has come to rest', { end: 1000, velocity: -1000, after: 1000 }, false],
  ['chooses at the end of a short page', { end: 20, velocity: -1000, after: 60 }, false],
  ['chooses at the top', { end: 20, velocity: 1000, after: 60 }, false],
  ['chooses after a finger that has rested', { end: 1000, velocity: -1000, rest: 200, after: 20 }, false],
])('a tap %s', (_, { end, velocity, rest, after }, isHeld) => {
  const { flick, pass, isTapHeld } = startPage(end);
  flick(velocity, rest);
  pass(after);
  expect(isTapHeld()).toBe(isHeld);
});
