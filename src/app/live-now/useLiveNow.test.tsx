import { act, renderHook } from '@testing-library/react-native';
import { useLiveNow } from './useLiveNow';

const answer = (items: unknown[]) => Promise.resolve({ ok: true, json: async () => ({ items }) } as Response);

it('keeps the last number while the server is away and follows it when it is back', async () => {
  jest.useFakeTimers();
  let live = 3;
  let away = false;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((path) =>
      away
        ? Promise.reject(new TypeError('Failed to fetch'))
        : answer(`${path}`.includes('counters') ? [{ count: live }] : []),
    );
  const { result } = renderHook(useLiveNow);
  const nextPoll = () => act(() => jest.advanceTimersByTimeAsync(2000));

  await nextPoll();
  expect(result.current).toMatchObject({ count: 3, connected: true });

  away = true;
  live = 4;
  await nextPoll();
  expect(result.current).toMatchObject({ count: 3, connected: false });

  away = false;
  await nextPoll();
  expect(result.current).toMatchObject({ count: 4, connected: true });
});
