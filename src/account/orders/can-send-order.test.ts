import { canSendOrder } from './can-send-order';

jest.mock('expo-network', () => ({ getNetworkStateAsync: async () => ({ isConnected: false }) }));
jest.mock('@/platform/network/wrong-reports', () =>
  jest.requireActual('@/platform/network/wrong-reports.web'),
);

it('refuses an order in a browser that reports to be offline, even if a request to check this hangs', async () => {
  jest.useFakeTimers();
  Object.assign(globalThis, { navigator: { onLine: false } });
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  const result = canSendOrder();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await result).toBe(false);
  jest.useRealTimers();
});
