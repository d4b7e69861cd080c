import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren, Suspense } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import { useOpenHeight } from './header-height';

beforeEach(() => jest.useFakeTimers());

/** Pairs of a scroll position of the page and the height of its header at that position. */
type Measured = [offset: number, height: number][];

it.each<[string, Measured, number]>([
  [
    'keeps the height of the expanded header while the header collapses',
    [
      [80, 350],
      [200, 270],
    ],
    400,
  ],
  [
    'keeps the height when the header expands again, although its last heights are measured late',
    [
      [200, 270],
      [0, 390],
      [0, 400],
    ],
    400,
  ],
  ['increases the height of the expanded header for a higher banner', [[0, 430]], 430],
  [
    'decreases the height of the expanded header for a lower banner, so that there is no gap below it',
    [[0, 300]],
    300,
  ],
  [
    'decreases the height of the expanded header for a lower banner while the list is scrolled',
    [[20, 290]],
    310,
  ],
])('%s', (_, measured, openHeight) => {
  const transition = makeMutable(0);
  const { result } = renderHook(() => useOpenHeight(transition));
  for (const [offset, height] of [[0, 400], ...measured] as Measured) {
    transition.value = offset;
    act(() => {
      result.current.measure({ nativeEvent: { layout: { height } } } as LayoutChangeEvent);
      jest.advanceTimersByTime(16);
    });
  }
  act(() => void jest.advanceTimersByTime(1000));
  expect(result.current.openHeight.value).toBe(openHeight);
});

let isFrozen = false;
const never = new Promise(() => {});
const Gate = () => {
  if (isFrozen) throw never;
  return null;
};
const Screen = ({ children }: PropsWithChildren) =>
  createElement(Suspense, { fallback: null }, children, createElement(Gate));

it('keeps the height of the expanded header when a frozen screen becomes visible with a collapsed header', () => {
  const { result, rerender } = renderHook(() => useOpenHeight(makeMutable(0)), { wrapper: Screen });
  act(() => {
    result.current.measure({ nativeEvent: { layout: { height: 400 } } } as LayoutChangeEvent);
    jest.advanceTimersByTime(16);
  });
  for (isFrozen of [true, false]) rerender({});
  expect(result.current.openHeight.value).toBe(400);
});
