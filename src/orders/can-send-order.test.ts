import { canSendOrder } from './can-send-order';

jest.mock('expo-network', () => ({ getNetworkStateAsync: async () => ({ isConnected: false }) }));
jest.mock('@/platform/network/wrong-reports', () =>
  jest.requireActual('@/platform/network/wrong-reports.web'),
);

/** Never responds, like a server behind a lost connection. */
const hang: typeof fetch = (_address, { signal } = {}) =>
  new Promise((_resolve, reject) => signal?.addEventListener('abort', reject));

it('refuses an order in a browser that reports to be offline if a check hangs, unless the last one succeeded', async () => {
  jest.useFakeTimers();
  Object.assign(globalThis, { navigator: { onLine: false } });
  const request = jest.spyOn(globalThis, 'fetch').mockImplementation(hang);
  const check = async () => {
    const result = canSendOrder();
    await jest.advanceTimersByTimeAsync(1000);
    return result;
  };
  expect(await check()).toBe(false);
  await jest.advanceTimersByTimeAsync(5000);

  request.mockResolvedValueOnce(new Response());
  expect(await check()).toBe(true);
  expect(await check()).toBe(true);
  jest.useRealTimers();
});
