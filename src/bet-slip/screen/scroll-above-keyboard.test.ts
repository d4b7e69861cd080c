import { act, renderHook } from '@testing-library/react-native';
import type { ScrollView } from 'react-native';
import { useScrollAboveKeyboard } from './useScrollAboveKeyboard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('scrolls to a stake field only once, when the keyboard is completely open', () => {
  const { result } = renderHook(useScrollAboveKeyboard);
  const { list, scrollTo, onLayout } = result.current;
  const places: unknown[] = [];
  // How far the list can scroll on an iPhone. The distance grows while the keyboard opens, because the visible part of
  // the list gets shorter.
  let furthest = 120;
  list.current = {
    scrollTo: ({ y }: { y: number }) => places.push(Math.min(y, furthest)),
  } as unknown as ScrollView;

  scrollTo(400);
  for (let frame = 0; frame < 20; frame++) {
    act(() => void jest.advanceTimersByTime(16));
    furthest += 20;
    onLayout();
  }
  act(() => void jest.advanceTimersByTime(1000));
  onLayout();
  act(() => void jest.advanceTimersByTime(1000));
  expect(places).toEqual([400]);
});
