import * as network from 'expo-network';
import { AppState } from 'react-native';
import { readIsConnected, watchConnection } from '.';

jest.mock('expo-network');
jest.mock('./wrong-reports', () => jest.requireActual('./wrong-reports.web'));
const { addNetworkStateListener, getNetworkStateAsync } = jest.mocked(network);

const request = jest.spyOn(globalThis, 'fetch');
const respond = async () => new Response(null, { status: 405 });
const refuse = async () => {
  throw new TypeError('Failed to fetch');
};
/** Never responds, like a server behind a lost connection. */
const hang = (_address: unknown, { signal }: RequestInit = {}) =>
  new Promise<Response>((_resolve, reject) => signal?.addEventListener('abort', reject));

const report = (isOnline: boolean) => {
  Object.assign(globalThis, { navigator: { onLine: isOnline } });
  getNetworkStateAsync.mockResolvedValue({ isConnected: isOnline });
  addNetworkStateListener.mock.lastCall?.[0]({ isConnected: isOnline });
};
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  jest.useFakeTimers();
  addNetworkStateListener.mockReset();
  request.mockReset();
  AppState.currentState = 'active';
  report(false);
});
afterEach(() => jest.useRealTimers());

it.each([
  ['connected if its server responds, even with an error', respond, true, 0],
  ['offline if the request fails', refuse, false, 0],
  ['offline if there is no response within five seconds', hang, false, 5],
])('in a browser that reports to be offline, the app is %s', async (_case, answer, isConnected, seconds) => {
  request.mockImplementation(answer);
  const startedAt = Date.now();
  const read = async () => [await readIsConnected(), (Date.now() - startedAt) / 1000];
  const results = Promise.all([read(), read()]);
  await wait(60);
  expect(await results).toEqual([
    [isConnected, seconds],
    [isConnected, seconds],
  ]);
  expect(request).toHaveBeenCalledTimes(1);
});

it('notices a new connection without a report of the browser, and sends few requests until then', async () => {
  const reported: boolean[] = [];
  report(true);
  watchConnection((isConnected) => reported.push(isConnected));
  await wait(60);
  expect(request).not.toHaveBeenCalled();
  request.mockImplementation(refuse);
  report(false);
  await wait(3600);
  expect(reported.splice(0, 2)).toEqual([true, false]);
  expect(request.mock.calls.length).toBeLessThan(370);

  request.mockClear().mockImplementation(respond);
  await wait(10);
  expect(reported.at(-1)).toBe(true);
  await wait(3600);
  expect(request).toHaveBeenCalledTimes(1);
});

it('ignores a failed request if the browser has connected or the user has left meanwhile', async () => {
  const reported: boolean[] = [];
  watchConnection((isConnected) => reported.push(isConnected));
  request.mockImplementation(hang);
  report(false);
  await wait(0.5);
  report(true);
  await wait(10);
  expect(reported).not.toContain(false);

  reported.length = 0;
  report(false);
  await wait(0.5);
  AppState.currentState = 'background';
  await wait(60);
  expect(reported).toEqual([]);
});
