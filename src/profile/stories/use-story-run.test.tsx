import { act, renderHook } from '@testing-library/react-native';
import { useStoryRun } from './useStoryRun';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Renders `useStoryRun` with two stories: pictures that the app shows one after the other. */
const setUp = () => {
  const callbacks = { next: jest.fn(), prev: jest.fn(() => true) };
  const { result, rerender } = renderHook(
    ({ isActive }: { isActive: boolean }) => useStoryRun({ count: 2, isActive, ...callbacks }),
    { initialProps: { isActive: true } },
  );
  return {
    ...callbacks,
    tap: (side: 'goForward' | 'goBack') => act(() => result.current[side]()),
    setActive: (isActive: boolean) => rerender({ isActive }),
    // Advance the time second by second. React wouldn't re-render during a single long step, so the next story would
    // start too late.
    wait: async (seconds: number) => {
      for (let left = seconds; left > 0; left -= 1) await act(() => jest.advanceTimersByTimeAsync(1000));
    },
    /** Returns the index of the current story and its progress. */
    seen: () => [result.current.current, Number(result.current.progress.value.toFixed(1))],
  };
};

it('shows each story for ten seconds, and then opens the next group', async () => {
  const { seen, wait, next } = setUp();
  await wait(5);
  expect(seen()).toEqual([0, 0.5]);
  await wait(10);
  expect(seen()).toEqual([1, 0.5]);
  expect(next).not.toHaveBeenCalled();
  await wait(6);
  expect(next).toHaveBeenCalledTimes(1);
});

it('pauses while another group is shown, and then shows the current story for ten more seconds', async () => {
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

  // When the user returns to a group whose last story has ended, that story is shown for another ten seconds.
  setActive(false);
  setActive(true);
  await wait(8);
  expect([seen(), next.mock.calls.length]).toEqual([[1, 1], 1]);
  await wait(3);
  expect(next).toHaveBeenCalledTimes(2);
});

it('starts a story from the beginning after each tap', async () => {
  const { seen, wait, tap, next, prev } = setUp();
  await wait(8);
  tap('goForward');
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
