import { act, renderHook } from '@testing-library/react-native';
import { useOddChange } from './useOddChange';

jest.useFakeTimers();

type Step = [odd: number | undefined, change?: 'Increase' | 'Decrease', isReset?: boolean, wait?: number];

it.each<[string, Step[]]>([
  ['shows no change for the first odd, or for an odd after 0', [[undefined], [1.5], [0], [1.7]]],
  [
    'shows for two seconds whether the odd has increased or decreased',
    [[1.5], [1.7, 'Increase', false, 1999], [1.7, 'Increase', false, 1], [1.7]],
  ],
  ['shows no change if the displayed odd stays the same', [[1.53], [1.5300000000000005], [1.5302]]],
  [
    'shows a change in the other direction for two seconds again',
    [
      [1.5],
      [1.7, 'Increase', false, 1500],
      [1.6, 'Decrease', false, 1999],
      [1.6, 'Decrease', false, 1],
      [1.6],
    ],
  ],
  [
    'doesn’t extend the two seconds when the odd changes again in the same direction',
    [[1.5], [1.7, 'Increase', false, 1500], [1.8, 'Increase', false, 500], [1.8]],
  ],
  [
    'shows no change for another outcome, and then compares only with that outcome’s odd',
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
