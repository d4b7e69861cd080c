import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useScrollAboveKeyboard } from './useScrollAboveKeyboard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['to a card', 80, 400],
  ['to the stake field at the end of a card that is higher than the list', 250, 430],
])('scrolls only once, when the keyboard is completely open: %s', (_, cardHeight, place) => {
  const { result } = renderHook(useScrollAboveKeyboard);
  const { list, scrollTo, onLayout } = result.current;
  const places: unknown[] = [];
  let height = 620;
  const layOut = () => onLayout({ nativeEvent: { layout: { height } } } as LayoutChangeEvent);
  layOut();
  list.current = {
    // How far the list can scroll on an iPhone depends on its height.
    scrollTo: ({ y }: { y: number }) => places.push(Math.min(y, 740 - height)),
  } as unknown as ScrollView;

  scrollTo(400, cardHeight);
  for (let frame = 0; frame < 20; frame++) {
    act(() => void jest.advanceTimersByTime(16));
    height -= 20;
    layOut();
  }
  act(() => void jest.advanceTimersByTime(1000));
  layOut();
  act(() => void jest.advanceTimersByTime(1000));
  expect(places).toEqual([place]);
});
