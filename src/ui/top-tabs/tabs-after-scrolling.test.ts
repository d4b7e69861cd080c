import { act, renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { addWaitingTabs, useTabsAfterScrolling } from './useTabsAfterScrolling';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

const sports = (...ids: string[]) =>
  ids.map((id) => ({ routeName: 'K', uniqId: id, tabProps: { el: { id } } }));

const draw = () => {
  const { result, rerender } = renderHook(useTabsAfterScrolling, { initialProps: sports('1', '2') });
  return {
    touch: () => result.current.touches?.onTouchStart(),
    change: (...ids: string[]) => rerender(sports(...ids)),
    ids: () => result.current.tabs.map(({ uniqId }) => uniqId).join(),
  };
};

it('adds a tab immediately, or after scrolling has ended', () => {
  const pages = draw();
  pages.change('1', '2', '3');
  expect(pages.ids()).toBe('1,2,3');
  pages.touch();
  pages.change('1', '3');
  pass(2000);
  pages.touch();
  pass(2000);
  expect(pages.ids()).toBe('1,2,3');
  pass(1000);
  expect(pages.ids()).toBe('1,3');
});

it('adds a new tab’s page when the user touches the tab bar', () => {
  const pages = draw();
  pages.touch();
  pages.change('1', '2', '3');
  act(addWaitingTabs);
  expect(pages.ids()).toBe('1,2,3');
});

it.each([
  ['a swipe to the next tab', -21, 10, true],
  ['a swipe to the previous tab', 21, -10, true],
  ['a tap with a slipping finger', 19, 0, false],
  ['scrolling', 5, 60, false],
  ['a diagonal movement', 40, 21, false],
])('decides whether %s cancels the press of a button', (_, x, y, isCancelled) => {
  const { touches } = renderHook(useTabsAfterScrolling, { initialProps: sports('1') }).result.current;
  const touch = (time: number, currentPageX: number, currentPageY: number) => {
    const place = { previousPageX: 0, previousPageY: 0, currentPageX, currentPageY, currentTimeStamp: time };
    const touchBank = [{ touchActive: true, ...place }];
    return {
      nativeEvent: { touches: touchBank },
      touchHistory: {
        touchBank,
        numberActiveTouches: 1,
        indexOfSingleActiveTouch: 0,
        mostRecentTimeStamp: time,
      },
    } as unknown as GestureResponderEvent;
  };
  touches?.onStartShouldSetResponderCapture?.(touch(1, 0, 0));
  expect(touches?.onMoveShouldSetResponderCapture?.(touch(2, x, y))).toBe(isCancelled);
});
