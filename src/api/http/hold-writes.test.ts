import axios from 'axios';
import { getRequestError } from '@/api/errors';
import { answerOf } from '@/api/testing/failed-requests';
import { storageProviderActions, storageProviderReducer } from '@/core/storage/slice';
import { store } from '@/core/store';
import { holdWrites } from './hold-writes';
import { sessionPlace } from './session-place';

const owner = { session: 'of A', renewals: 0, isTokenAwaited: false, renewForRefusal: jest.fn() };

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

const storeToken = (token?: string) =>
  store.dispatch(
    storageProviderActions.setInitialValues({ storage: { accessToken: token && JSON.stringify(token) } }),
  );

beforeAll(() => store.injectReducer('storageProvider', storageProviderReducer));
beforeEach(() => {
  jest.useFakeTimers();
  reached = [];
  Object.assign(owner, { session: 'of A', isTokenAwaited: false });
  owner.renewForRefusal.mockReset().mockReturnValue(true);
  sessionPlace.fill(() => owner);
  storeToken('old');
});
afterEach(() => jest.useRealTimers());

it('keeps writes until the token has come that is on its way, and of reads only what a write needs', async () => {
  owner.isTokenAwaited = true;
  const bets = [send('post'), send('get', { waitsForToken: true })];
  expect(await send('get')).toBe(401);
  await jest.advanceTimersByTimeAsync(7000);
  expect(reached).toEqual(['Bearer old']);
  storeToken('new');
  expect(await Promise.all(bets)).toEqual([200, 200]);
  expect(jest.getTimerCount()).toBe(0);
});

it('sends a write that was refused once more, with a new token only', async () => {
  const bet = send('post');
  await jest.advanceTimersByTimeAsync(1000);
  storeToken('new');
  expect(await bet).toBe(200);

  // It was renewed while the refusal was on its way.
  owner.renewForRefusal.mockClear();
  const next = send('post');
  storeToken('newer');
  expect(await next).toBe(401);
  expect(owner.renewForRefusal).not.toHaveBeenCalled();

  owner.renewForRefusal.mockReturnValue(false);
  expect(await send('post')).toBe(401);
  expect(reached).toEqual(['Bearer old', 'Bearer new', 'Bearer old', 'Bearer newer', 'Bearer old']);
});

it('sends what is held when the server gives the same token for longer', async () => {
  storeToken('new');
  owner.isTokenAwaited = true;
  const bet = send('post');
  await jest.advanceTimersByTimeAsync(1000);
  expect(reached).toEqual([]);
  owner.renewals += 1;
  storeToken('new');
  expect(await bet).toBe(200);
});

it.each([
  ['no token has come in time', 'of A', 'old', 8000],
  ['the phone has slept meanwhile', 'of A', 'new', 60_000],
  ['the user has left', undefined, undefined, 0],
  ['another has come', 'of B', 'new', 0],
])('never sends a write when %s, and says so', async (_case, session, token, passed) => {
  owner.isTokenAwaited = true;
  const bet = send('post');
  await jest.advanceTimersByTimeAsync(0);
  jest.setSystemTime(Date.now() + passed);
  Object.assign(owner, { session });
  storeToken(token);
  await jest.advanceTimersByTimeAsync(8000);
  expect(await bet).toBe(401);
  expect(reached).toEqual([]);
});
