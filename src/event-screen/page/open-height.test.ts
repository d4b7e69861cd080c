import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren, Suspense } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import { useOpenHeight } from './useOpenHeight';

beforeEach(() => jest.useFakeTimers());

/** The offset of the list and the height that is measured at it, in their order. */
type Measured = [offset: number, height: number][];

it.each<[string, Measured, number]>([
  [
    'stays while the header folds',
    [
      [80, 350],
      [200, 270],
    ],
    400,
  ],
  [
    'stays when the header unfolds again, though its last heights come late',
    [
      [200, 270],
      [0, 390],
      [0, 400],
    ],
    400,
  ],
  ['grows with a higher banner', [[0, 430]], 430],
  ['leaves no gap under a lower banner', [[0, 300]], 300],
  ['leaves none either when the list is scrolled', [[20, 290]], 310],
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

it('keeps the open height while the screen is frozen and comes back with its header folded', () => {
  const { result, rerender } = renderHook(() => useOpenHeight(makeMutable(0)), { wrapper: Screen });
  act(() => {
    result.current.measure({ nativeEvent: { layout: { height: 400 } } } as LayoutChangeEvent);
    jest.advanceTimersByTime(16);
  });
  for (isFrozen of [true, false]) rerender({});
  expect(result.current.openHeight.value).toBe(400);
});
