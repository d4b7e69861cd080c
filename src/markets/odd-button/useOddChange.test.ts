import { act, renderHook } from '@testing-library/react-native';
import { useOddChange } from './useOddChange';

jest.useFakeTimers();

type Step = [odd: number | undefined, change?: 'Increase' | 'Decrease', isReset?: boolean, wait?: number];

it.each<[string, Step[]]>([
  [
    'is silent at first, then for a first odd and for one that comes after 0',
    [[undefined], [1.5], [0], [1.7]],
  ],
  [
    'tells the way for 2 seconds',
    [[1.5], [1.7, 'Increase', false, 1999], [1.7, 'Increase', false, 1], [1.7]],
  ],
  ['is silent for a difference that is not shown', [[1.53], [1.5300000000000005], [1.5302]]],
  [
    'begins anew when the odd turns back',
    [
      [1.5],
      [1.7, 'Increase', false, 1500],
      [1.6, 'Decrease', false, 1999],
      [1.6, 'Decrease', false, 1],
      [1.6],
    ],
  ],
  [
    'lasts no longer for a second step the same way',
    [[1.5], [1.7, 'Increase', false, 1500], [1.8, 'Increase', false, 500], [1.8]],
  ],
  [
    'shows another outcome without a change, and forgets the one before',
    [[1.5], [1.7, 'Increase'], [3, undefined, true], [3], [2.9, 'Decrease']],
  ],
])('%s', (_, steps) => {
  const { result, rerender } = renderHook<ReturnType<typeof useOddChange>, Step>(
    ([odd, , isReset]) => useOddChange(odd === undefined ? undefined : { odd }, isReset),
    { initialProps: [undefined] },
  );
  for (const step of steps) {
    const [, change, , wait = 0] = step;
    rerender(step);
    expect(result.current).toBe(change);
    act(() => jest.advanceTimersByTime(wait));
  }
});
