import { act, renderHook } from '@testing-library/react-native';
import { useCompleted } from './unused-hooks/useCompleted';
import { useResetTimer } from './unused-hooks/useResetTimer';
import { useSponsorsImageLoading } from './unused-hooks/useSponsorsImageLoading';
import { usePrevious, usePreviousOrCurrent } from './usePrevious';

/** Mounts a hook with the first value, re-renders it with each of the others, and returns all results. */
function drawEach<Value, Result>(hook: (value: Value) => Result, [first, ...others]: [Value, ...Value[]]) {
  const { result, rerender } = renderHook(hook, { initialProps: first });
  const results = [result.current];
  for (const value of others) {
    rerender(value);
    results.push(result.current);
  }
  return results;
}

it('usePrevious returns the value of the previous render', () => {
  expect(drawEach(usePrevious, [1.5, 1.8, 1.8, 2])).toEqual([undefined, 1.5, 1.8, 1.8]);
  expect(drawEach(usePreviousOrCurrent, ['saved', undefined, 'failed'])).toEqual([
    'saved',
    'saved',
    undefined,
  ]);
});

it('useCompleted returns true from the end of a process until the next one starts', () => {
  expect(drawEach(useCompleted, [false, true, false, false, true])).toEqual([
    false,
    false,
    true,
    true,
    false,
  ]);
  expect(drawEach(useCompleted, [true, false])).toEqual([false, true]);
});

it('useResetTimer resets for each new number except 0, and only if enabled', () => {
  const reset = jest.fn();
  const { rerender } = renderHook(
    ({ isEnabled, value }: { isEnabled: boolean; value: string }) => useResetTimer(isEnabled, value, reset),
    {
      initialProps: { isEnabled: true, value: '60' },
    },
  );
  expect(reset).toHaveBeenCalledTimes(1);
  for (const value of ['60', '0', '', 'soon']) rerender({ isEnabled: true, value });
  rerender({ isEnabled: false, value: '30' });
  rerender({ isEnabled: true, value: '30' });
  expect(reset).toHaveBeenCalledTimes(1);
  rerender({ isEnabled: true, value: '60' });
  expect(reset).toHaveBeenCalledTimes(2);
});

it('useSponsorsImageLoading reports that all images have loaded, even if some are added later', () => {
  const { result, rerender } = renderHook(useSponsorsImageLoading, { initialProps: 2 });
  act(() => result.current.handleImageLoad());
  expect(result.current.allImagesLoaded).toBe(false);
  act(() => result.current.handleImageLoad());
  expect(result.current.allImagesLoaded).toBe(true);
  rerender(5);
  expect(result.current.allImagesLoaded).toBe(true);
  expect(renderHook(() => useSponsorsImageLoading(0)).result.current.allImagesLoaded).toBe(true);
});
