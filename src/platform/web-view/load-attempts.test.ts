import { act, renderHook } from '@testing-library/react-native';
import { useLoadAttempts } from './useLoadAttempts';

it('says that a page is late only if the second attempt takes long, too', () => {
  jest.useFakeTimers();
  let reconnect = () => {};
  Object.assign(globalThis, {
    navigator: { onLine: false },
    addEventListener: (_name: string, listener: () => void) => {
      reconnect = listener;
    },
    removeEventListener: () => {},
  });
  let hasArrived = false;
  const { result } = renderHook(() => useLoadAttempts('https://page.test', true, () => hasArrived));
  const isLateAfter = (seconds: number) => {
    act(() => jest.advanceTimersByTime(seconds * 1000));
    return result.current.isLate;
  };
  expect(isLateAfter(3)).toBe(false);
  act(() => reconnect());
  expect(result.current.attempt).toBe(2);
  expect(isLateAfter(4)).toBe(false);
  expect(isLateAfter(1)).toBe(true);
  hasArrived = true;
  expect(isLateAfter(1)).toBe(false);
});

it('counts the attempts for each page anew, because a page after a late one isn’t late yet', () => {
  jest.useFakeTimers();
  Object.assign(globalThis, { navigator: { onLine: true } });
  const { result, rerender } = renderHook((page: string) => useLoadAttempts(page, true, () => false), {
    initialProps: 'https://page.test/log-in',
  });
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  wait(10);
  wait(5);
  expect(result.current).toMatchObject({ attempt: 2, isLate: true });
  rerender('https://page.test/sign-up');
  wait(9);
  expect(result.current).toMatchObject({ attempt: 1, isLate: false });
});
