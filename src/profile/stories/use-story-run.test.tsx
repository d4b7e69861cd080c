import { act, renderHook } from '@testing-library/react-native';
import { useStoryRun } from './useStoryRun';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Two stories. */
const setUp = () => {
  const ask = { next: jest.fn(), prev: jest.fn(() => true) };
  const { result, rerender } = renderHook(
    ({ isActive }: { isActive: boolean }) => useStoryRun({ count: 2, isActive, ...ask }),
    { initialProps: { isActive: true } },
  );
  return {
    ...ask,
    tap: (side: 'goOn' | 'goBack') => act(() => result.current[side]()),
    setActive: (isActive: boolean) => rerender({ isActive }),
    // Each story that ends has to be drawn before the next one can run.
    wait: async (seconds: number) => {
      for (let left = seconds; left > 0; left -= 1) await act(() => jest.advanceTimersByTimeAsync(1000));
    },
    /** The story, and how much of its bar is full. */
    seen: () => [result.current.current, Number(result.current.progress.value.toFixed(1))],
  };
};

it('shows each story for ten seconds, and then asks for the next group', async () => {
  const { seen, wait, next } = setUp();
  await wait(5);
  expect(seen()).toEqual([0, 0.5]);
  await wait(10);
  expect(seen()).toEqual([1, 0.5]);
  expect(next).not.toHaveBeenCalled();
  await wait(6);
  expect(next).toHaveBeenCalledTimes(1);
});

it('rests while another group is shown, and goes on from where it stood for a whole ten seconds', async () => {
  const { seen, wait, setActive, next } = setUp();
  await wait(15);
  setActive(false);
  await wait(60);
  expect([seen(), next.mock.calls.length]).toEqual([[1, 0.5], 0]);
  setActive(true);
  await wait(8);
  expect([seen(), next.mock.calls.length]).toEqual([[1, 0.9], 0]);
  await wait(3);
  expect(next).toHaveBeenCalledTimes(1);

  // Who comes back to a group that had ended isn't sent on at once.
  setActive(false);
  setActive(true);
  await wait(8);
  expect([seen(), next.mock.calls.length]).toEqual([[1, 1], 1]);
  await wait(3);
  expect(next).toHaveBeenCalledTimes(2);
});

it('begins a story anew with each tap, whose own run then counts', async () => {
  const { seen, wait, tap, next, prev } = setUp();
  await wait(8);
  tap('goOn');
  expect(seen()).toEqual([1, 0]);
  await wait(8);
  expect(seen()).toEqual([1, 0.8]);
  tap('goBack');
  await wait(5);
  expect(seen()).toEqual([0, 0.5]);
  prev.mockReturnValueOnce(false);
  tap('goBack');
  await wait(8);
  expect([seen(), next.mock.calls.length]).toEqual([[0, 0.8], 0]);
});
