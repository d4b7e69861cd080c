import axios, { AxiosError } from 'axios';
import { ApiManager, BetsApi, WithdrawalsApi } from '@/api';
import { addTimeLimit } from '@/api/http/time-limit';
import { ApiBuilder, CoreConfiguration } from '@/core/config';
import { classifyFailure } from './classify-failure';

jest.mock('@/platform/order-timeout', () => jest.requireActual('@/platform/order-timeout/index.web'));

/** The methods of all requests that have reached the server, including those that the browser has repeated. */
const arrivals: unknown[] = [];

/** Simulates Chrome with a dead HTTP/2 connection: after fifteen seconds, it repeats requests that haven't ended. */
const client = axios.create({
  adapter: (config) =>
    new Promise((_resolve, reject) => {
      const arrive = () => arrivals.push(config.method);
      arrive();
      const repetition = setTimeout(arrive, 15_000);
      setTimeout(() => {
        clearTimeout(repetition);
        reject(new AxiosError('', AxiosError.ECONNABORTED, config, {}));
      }, config.timeout);
    }),
});
addTimeLimit(client);
CoreConfiguration.init({ apiBuilder: ApiBuilder.create(client, '/api') });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each<[string, () => Promise<unknown>]>([
  ['bet', () => ApiManager.getApi(BetsApi).makeBet({ newBetList: {} as never })],
  ['cash-out', () => ApiManager.getApi(BetsApi).sellBet({ betSale: {} as never })],
  [
    'withdrawal',
    () => ApiManager.getApi(WithdrawalsApi).createWithdrawalTransaction({ newWithdrawal: {} as never }),
  ],
])(
  'ends a %s before the browser repeats it, but not while a slow server may respond',
  async (_kind, send) => {
    arrivals.length = 0;
    // Many requests without a response extend the timeouts of others, but mustn't extend this one.
    for (let count = 0; count < 12; count++) client.get('/events').catch(() => {});
    let status: string | undefined;
    send().catch((error) => {
      status = classifyFailure(error);
    });
    await jest.advanceTimersByTimeAsync(13_000);
    expect(status).toBeUndefined();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(status).toBe('unknown');
    expect(arrivals.filter((method) => method === 'post')).toHaveLength(1);
  },
);
