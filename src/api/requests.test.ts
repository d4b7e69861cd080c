import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { eventMonitoring } from '@/core/monitoring';
import type { ApiClass, BaseAPI } from './request/base-api';
import { Configuration } from './request/configuration';
import { AccountsApi, ProfilesApi } from './resources/account';
import { BasketsApi, BetsApi } from './resources/bets';
import { MessagesApi } from './resources/content';
import { EventsApi } from './resources/events';
import { FavoriteEventsApi } from './resources/favourites';
import { VirtualGamesApi } from './resources/games';
import { PaymentsApi, WithdrawalsApi } from './resources/payments';
import { EventResultsApi } from './resources/results';

jest.spyOn(eventMonitoring, 'reportLogError').mockImplementation();

const sent: InternalAxiosRequestConfig[] = [];
const EMPTY: unknown = { items: [], outcomes: [] };
let responseBody = EMPTY;
let status = 200;
const client = axios.create({
  adapter: async (config) => {
    sent.push(config);
    return { data: responseBody, status, statusText: 'OK', headers: {}, config };
  },
});

const make = <Api extends BaseAPI>(Class: ApiClass<Api>) =>
  new Class(new Configuration({ basePath: '/api' }), undefined, client);

beforeEach(() => {
  sent.length = 0;
  responseBody = EMPTY;
  status = 200;
});

it.each<[behaviour: string, call: () => Promise<unknown>, request: string]>([
  ['no parameters', () => make(AccountsApi).getAccounts(), 'GET /api/accounts'],
  [
    'empty parameters',
    () => make(MessagesApi).getMessageList({ offset: 0, from: '', read: false, locale: '' }),
    'GET /api/messages?offset=0&from=&read=false&locale=',
  ],
  [
    'missing parameters',
    () => make(EventResultsApi).getEventResults({ offset: 0, sportIds: [], sportId: 5, locale: null }),
    'GET /api/event-results?sportId=5&offset=0',
  ],
  [
    'parameters in the order of the operation',
    () => make(EventsApi).searchEvents({ locale: 'ru', sportId: 100, query: 'a b&c' }),
    'GET /api/events/search?query=a+b%26c&sport-id=100&locale=ru',
  ],
  [
    'lists and date-times',
    () =>
      make(BetsApi).getBets({
        types: ['SYSTEM', 'ORDINAR'],
        createdFrom: new Date('2024-05-01T00:00:00+03:00'),
        createdTo: '2024-05-01T00:00:00+03:00',
      }),
    'GET /api/bets?created-from=2024-04-30T21%3A00%3A00.000Z&created-to=2024-05-01T00%3A00%3A00%2B03%3A00' +
      '&types=SYSTEM&types=ORDINAR',
  ],
  [
    'special characters in a path parameter',
    () => make(BasketsApi).deleteBasketOutcome({ accountId: 'a b/c', outcomeId: '?{account-id}#' }),
    'DELETE /api/accounts/a%20b%2Fc/basket/%3F%7Baccount-id%7D%23',
  ],
  [
    'an empty path parameter',
    () => make(BasketsApi).getBasket({ accountId: '' }),
    'GET /api/accounts//basket',
  ],
  [
    'an unknown parameter',
    // @ts-expect-error The unknown parameter is a type error, too.
    () => make(EventsApi).getEventsV2({ locale: 'ru', top: true }),
    'GET /api/v2/events?locale=ru',
  ],
])('builds the address with %s', async (_, call, request) => {
  await call();
  expect(sent.map(({ method, url }) => `${method?.toUpperCase()} ${url}`)).toEqual([request]);
});

it.each<[behaviour: string, call: () => Promise<unknown>, headers: object, data: string | undefined]>([
  [
    'a body',
    () => make(ProfilesApi).updateCurrentClient({ clientUpdate: { firstName: 'Ёж' } }),
    { 'Content-Type': 'application/json' },
    '{"firstName":"Ёж"}',
  ],
  [
    'an empty body if the body is missing',
    () => make(BetsApi).makeBet({ locale: 'ru' }),
    { 'Content-Type': 'application/json' },
    '{}',
  ],
  [
    'no body for an operation without one',
    () => make(FavoriteEventsApi).createFavoriteEvent({ eventId: 5 }),
    {},
    undefined,
  ],
  [
    'header parameters that have a value',
    () => make(WithdrawalsApi).createWithdrawalTransaction({ verificationId: null, verificationCode: 0 }),
    { 'verification-id': undefined, 'verification-code': '0' },
    '{}',
  ],
  [
    'the headers of the call instead of its own',
    () => make(BetsApi).sellBet({}, { headers: { 'Content-Type': 'application/vnd.api+json' } }),
    { 'Content-Type': 'application/vnd.api+json' },
    '{}',
  ],
  [
    'the options of a call without parameters',
    () => make(BetsApi).deleteBets({ headers: { 'X-Reason': 'test' } }),
    { 'X-Reason': 'test' },
    undefined,
  ],
])('sends %s', async (_, call, headers, data) => {
  await call();
  const [request] = sent;
  const names = Object.keys(headers);
  expect(Object.fromEntries(names.map((name) => [name, request?.headers.get(name) ?? undefined]))).toEqual(
    headers,
  );
  expect(request?.data).toBe(data);
});

it.each<[field: string, operation: string, call: () => Promise<unknown>]>([
  [
    'accountId',
    'getAppliedPromotions',
    () => make(AccountsApi).getAppliedPromotions({ accountId: undefined }),
  ],
  ['locale', 'searchEvents', () => make(EventsApi).searchEvents({ query: 'a', locale: null })],
  // @ts-expect-error A call without a required parameter is a type error, too.
  ['methodId', 'getPaymentAccounts', () => make(PaymentsApi).getPaymentAccounts({ accountId: 'a' })],
])('sends nothing without a required %s', async (field, operation, call) => {
  await expect(call()).rejects.toMatchObject({
    name: 'RequiredError',
    field,
    message: `Required parameter ${field} was null or undefined when calling ${operation}.`,
  });
  expect(sent).toEqual([]);
});

it.each([{ items: 'none' }, null, '<html>Log in to the network</html>', []])(
  'rejects the unusable response %j to a read, but not to a write',
  async (nonsense) => {
    responseBody = nonsense;
    await expect(make(EventsApi).getEvents()).rejects.toThrow('Unexpected response');
    await expect(make(VirtualGamesApi).createVirtualGamesToken()).resolves.toMatchObject({ status: 200 });
  },
);

it('reads a response without content as an empty list, but not as an account', async () => {
  responseBody = '';
  await expect(make(EventsApi).getEvents()).rejects.toThrow('Unexpected response');
  status = 204;
  await expect(make(EventsApi).getEvents()).resolves.toMatchObject({ data: { items: [] } });
  await expect(make(AccountsApi).getDefaultAccount()).rejects.toThrow('Unexpected response');
});

it('divides a read of many matches among several requests, which succeed or fail together', async () => {
  const ids = Array.from({ length: 401 }, (_, index) => index + 1);
  const requested: (string | null)[][] = [];
  let running = 0;
  let failingId: string | undefined;
  const dividingClient = axios.create({
    adapter: async (config) => {
      running += 1;
      expect(running).toBe(1);
      const query = new URL(config.url ?? '', 'http://server').searchParams;
      const part = query.getAll('ids');
      requested.push([part[0] ?? null, String(part.length), query.get('page-size')]);
      await new Promise((resolve) => setTimeout(resolve));
      running -= 1;
      const response = { status: 200, statusText: '', headers: {}, config };
      if (failingId && part.includes(failingId))
        throw new AxiosError('Unavailable', undefined, config, {}, { ...response, data: '', status: 503 });
      // The only result in the last part is invalid. It must be left out like any other invalid result.
      const items = part.map((id) => ({
        id: id === '401' ? 'none' : Number(id),
        tournament: { id: 1, sportId: 1 },
      }));
      return { ...response, data: { items } };
    },
  });
  const api = new EventResultsApi(undefined, '', dividingClient);
  const { data } = await api.getEventResultsV2({ ids, pageSize: ids.length });
  expect(data.items.map(({ id }) => id)).toEqual(ids.slice(0, 400));
  expect(requested).toEqual([
    ['1', '200', '200'],
    ['201', '200', '200'],
    ['401', '1', '200'],
  ]);
  failingId = '300';
  await expect(api.getEventResultsV2({ ids })).rejects.toThrow('Unavailable');
});

it('doesn’t delay reads of the account, bets and payments while the server fails', async () => {
  const failingClient = axios.create({
    adapter: async (config) => {
      sent.push(config);
      const response = { data: '', status: 503, statusText: '', headers: { 'retry-after': '60' }, config };
      throw new AxiosError('Unavailable', undefined, config, undefined, response);
    },
  });
  const makeFailing = <Api extends BaseAPI>(Class: ApiClass<Api>) => new Class(undefined, '', failingClient);
  const reads = [
    () => makeFailing(AccountsApi).getDefaultAccount(),
    () => makeFailing(ProfilesApi).getCurrentClient(),
    () => makeFailing(BetsApi).getBets(),
    () => makeFailing(PaymentsApi).getPayments(),
    () => makeFailing(WithdrawalsApi).getWithdrawals(),
    () => makeFailing(EventsApi).getEvents(),
  ];
  for (const read of [...reads, ...reads]) await expect(read()).rejects.toThrow('Unavailable');
  expect(sent).toHaveLength(2 * reads.length - 1);
});
