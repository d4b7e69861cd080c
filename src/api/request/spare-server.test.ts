import axios, { type AxiosAdapter, AxiosError } from 'axios';
import { readIsConnected, watchConnection } from '@/platform/network';
import { spareServer } from './spare-server';

jest.mock('@/platform/network', () => ({ readIsConnected: jest.fn(), watchConnection: jest.fn() }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(readIsConnected).mockResolvedValue(true);
  // Pauses are as long as told.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
});
afterEach(() => jest.useRealTimers());

/** In place of a status. */
const SILENCE = 999;

/** A server that the test makes well or unwell, asked over and over for some time. Tells how often it was reached. */
const start = () => {
  let answer: { status: number; headers: Record<string, string> } = { status: 200, headers: {} };
  let reached = 0;
  const server: AxiosAdapter = async (config) => {
    reached += 1;
    const response = { ...answer, data: '', statusText: '', config };
    if (answer.status < 400) return response;
    if (answer.status === SILENCE) throw new AxiosError('Nothing came', AxiosError.ECONNABORTED, config, {});
    throw new AxiosError('Refused', undefined, config, {}, response);
  };
  const client = axios.create({ adapter: spareServer(server) });
  const ask = (url = '/events?top=true', method = 'get') =>
    client.request({ url, method }).then(
      ({ status }) => status,
      (error: AxiosError) => error.response?.status,
    );
  const poll = async (seconds: number, ...question: Parameters<typeof ask>) => {
    reached = 0;
    for (let passed = 0; passed < seconds; passed += 2) {
      await jest.advanceTimersByTimeAsync(2000);
      await ask(...question);
    }
    return reached;
  };
  const become = (status: number, headers = {}) => {
    answer = { status, headers };
  };
  return { become, ask, poll };
};

it.each([500, 503, 429, SILENCE])(
  'asks less and less often after a minute of %i, until the first answer',
  async (status) => {
    const { become, ask, poll } = start();
    become(status);
    expect(await poll(60)).toBe(30);
    await poll(60);
    expect(await poll(120)).toBeLessThanOrEqual(8);
    expect(await ask()).toBe(status === SILENCE ? undefined : status);

    become(200);
    expect(await poll(20)).toBeGreaterThan(0);
    expect(await ask()).toBe(200);
    expect(await poll(20)).toBe(10);
  },
);

it('knows a question again whose times go on with the clock', async () => {
  const { become, poll } = start();
  become(500);
  const pollForMinute = () =>
    poll(60, `/events?scheduled-from=${encodeURIComponent(new Date().toISOString())}&live=false`);
  expect(await pollForMinute()).toBe(30);
  await pollForMinute();
  expect(await pollForMinute()).toBeLessThanOrEqual(4);
});

it.each([
  ['get', '/profiles/current'],
  ['get', '/accounts/default'],
  ['get', '/accounts/7'],
  ['get', '/payments?offset=0'],
  ['get', '/withdrawals/methods?account-id=7'],
  ['get', '/bets?status=CURRENT'],
  ['post', '/bets'],
  ['patch', '/accounts/7/basket'],
])('never holds back %s %s', async (method, url) => {
  const { become, poll } = start();
  become(503, { 'retry-after': '60' });
  expect(await poll(120, url, method)).toBe(60);
});

it('asks a silent server on when the device itself has had no connection, and at once when there is another', async () => {
  const { become, ask, poll } = start();
  become(SILENCE);
  jest.mocked(readIsConnected).mockResolvedValue(false);
  expect(await poll(300)).toBe(150);

  jest.mocked(readIsConnected).mockResolvedValue(true);
  await poll(180);
  const [tellOfChange] = jest.mocked(watchConnection).mock.lastCall ?? [];
  tellOfChange?.(true);
  expect(await poll(2)).toBe(1);
  await poll(180);
  become(200);
  await poll(30, '/sports');
  expect(await ask()).toBe(200);
  expect(await poll(20)).toBe(10);

  become(SILENCE);
  await poll(180);
  become(200);
  // The account is asked for as ever, and tells that the rest can be had too.
  await poll(2, '/accounts/default');
  expect(await poll(2)).toBe(1);
});

it('leaves a server alone for as long as it asks to be, but not for an hour', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const { become, ask, poll } = start();
  become(503, { 'retry-after': '30' });
  await ask();
  expect(await poll(28)).toBe(0);
  expect(await ask('/events?top=false')).toBe(503);
  become(429, { 'retry-after': new Date(Date.now() + 3_600_000).toUTCString() });
  await poll(4);
  expect(await poll(110)).toBe(0);
  expect(await poll(12)).toBe(1);
});

it('takes a refusal for an answer', async () => {
  const { become, poll } = start();
  become(404);
  expect(await poll(120)).toBe(60);
});
