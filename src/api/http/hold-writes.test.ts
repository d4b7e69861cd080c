import axios from 'axios';
import { getRequestError } from '@/api/errors';
import { answerOf } from '@/api/testing/failed-requests';
import { storageProviderActions, storageProviderReducer } from '@/core/storage/slice';
import { store } from '@/core/store';
import { holdWrites } from './hold-writes';
import { sessionSlot } from './session-slot';

const waiting: ((token?: string) => void)[] = [];
const session = {
  isTokenAwaited: false,
  getNextToken: () => new Promise<string | undefined>((resolve) => waiting.push(resolve)),
  renewForRefusal: jest.fn(),
};
const passToken = (token?: string) => {
  for (const pass of waiting.splice(0)) pass(token);
};

/** The tokens that have reached the server, which takes only the newest. */
let reached: unknown[];
const client = axios.create({
  adapter: holdWrites(async (config) => {
    const token = config.headers.get('Authorization');
    reached.push(token);
    if (token !== 'Bearer new') throw answerOf(401, '');
    return { data: '', status: 200, statusText: '', headers: {}, config };
  }),
});
const send = (method: string, options = {}) =>
  client.request({ method, url: '/bets', headers: { Authorization: 'Bearer old' }, ...options }).then(
    ({ status }) => status,
    (error) => getRequestError(error).response?.status,
  );

const storeToken = (token?: string) => {
  store.dispatch(
    storageProviderActions.setInitialValues({ storage: { accessToken: token && JSON.stringify(token) } }),
  );
  passToken(token);
};

beforeAll(() => store.injectReducer('storageProvider', storageProviderReducer));
beforeEach(() => {
  jest.useFakeTimers();
  reached = [];
  session.isTokenAwaited = false;
  session.renewForRefusal.mockReset().mockReturnValue(true);
  sessionSlot.fill(() => session);
  storeToken('old');
});
afterEach(() => jest.useRealTimers());

it('keeps writes until the token has come that is on its way, and of reads only what a write needs', async () => {
  session.isTokenAwaited = true;
  const bets = [send('post'), send('get', { waitsForToken: true })];
  const odds = send('get');
  await jest.advanceTimersByTimeAsync(7000);
  expect(reached).toEqual(['Bearer old']);
  storeToken('new');
  expect(await Promise.all([...bets, odds])).toEqual([200, 200, 200]);
  expect(jest.getTimerCount()).toBe(0);
});

it('asks again only with a token that is on its way, and for somebody who still waits', async () => {
  expect(await send('get')).toBe(401);
  expect(session.renewForRefusal).not.toHaveBeenCalled();

  session.isTokenAwaited = true;
  const page = new AbortController();
  const odds = send('get', { signal: page.signal });
  await jest.advanceTimersByTimeAsync(1000);
  page.abort();
  storeToken('new');
  await odds;
  expect(reached).toEqual(['Bearer old', 'Bearer old']);
});

it('sends a write that was refused once more, with a new token only', async () => {
  const bet = send('post');
  await jest.advanceTimersByTimeAsync(1000);
  storeToken('new');
  expect(await bet).toBe(200);

  // It was renewed while the refusal was on its way.
  session.renewForRefusal.mockClear();
  const next = send('post');
  storeToken('newer');
  expect(await next).toBe(401);
  expect(session.renewForRefusal).not.toHaveBeenCalled();

  session.renewForRefusal.mockReturnValue(false);
  expect(await send('post')).toBe(401);
  expect(reached).toEqual(['Bearer old', 'Bearer new', 'Bearer old', 'Bearer newer', 'Bearer old']);
});

it('sends what is held when the server gives the same token for longer', async () => {
  storeToken('new');
  session.isTokenAwaited = true;
  const bet = send('post');
  await jest.advanceTimersByTimeAsync(1000);
  expect(reached).toEqual([]);
  passToken('new');
  expect(await bet).toBe(200);
});

it.each([
  ['no token has come in time', () => {}],
  [
    'the phone has slept meanwhile',
    () => {
      jest.setSystemTime(Date.now() + 60_000);
      storeToken('new');
    },
  ],
  ['the user has left', () => storeToken(undefined)],
  [
    'another has come',
    () => {
      passToken(undefined);
      storeToken('new');
    },
  ],
])('never sends a write when %s, and says so', async (_case, happen) => {
  session.isTokenAwaited = true;
  const bet = send('post');
  await jest.advanceTimersByTimeAsync(0);
  happen();
  await jest.advanceTimersByTimeAsync(8000);
  expect(await bet).toBe(401);
  expect(reached).toEqual([]);
});
