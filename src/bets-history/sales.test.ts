import { storageProviderActions } from '@/core/storage';
import { store } from '@/core/store';
import {
  ANSWER_TIME,
  answerOf,
  api,
  dispatch,
  noAnswer,
  openList,
  server,
  signIn,
  signOut,
  startBets,
  wait,
} from './bets-server';
import { TIME_DELAY_MAKE_CASHOUT } from './cash-out/sale';
import { selectCashoutByBetId, selectCashoutError, selectCashoutStatusView } from './cash-out/selectors';
import { getHistoryBets } from './data/selectors';
import { betsHistoryProviderActions as actions } from './data/slice';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const tell = (data: unknown) => server.stream?.({ type: 'message', data: JSON.stringify(data) });
const offer = (amount: number, betId = 'bet 1', outdated = false) =>
  tell({ cashoutUpdate: { betId, accountId: 'a', amount, outdated } });
const price = (betId = 'bet 1') => selectCashoutByBetId(store.getState(), betId)?.amount;
const bet = (id = 'bet 1') => getHistoryBets(store.getState())[id];
const view = () => selectCashoutStatusView(store.getState());

/** The press, the question and its answer, after which the dialog goes. */
const sell = (betId = 'bet 1') =>
  dispatch(actions.setCurrentCashout({ betId }), actions.makeCashout(), actions.unsetCurrentCashout());

const start = async () => {
  startBets(2);
  openList();
  dispatch(actions.subscribeCashoutSSE());
  await wait();
  offer(9050);
  offer(5000, 'bet 2');
};

it('follows prices on one stream, with the token in force, while somebody looks', async () => {
  await start();
  server.stream?.({ type: 'message', data: '<html>' });
  tell({});
  offer(9100);
  expect(price()).toBe(91);
  dispatch(storageProviderActions.setItem({ key: 'accessToken', value: 'newer' }));
  expect(server.openStreams.map((open) => open.split(' ').at(-1))).toEqual(['newer']);
  expect(price()).toBe(91);
  offer(9200);
  expect(price()).toBe(92);

  server.stream?.({ type: 'error' });
  server.stream?.({ type: 'open' });
  expect(price()).toBeUndefined();

  // The app was left, and a return to it renews the token.
  offer(9300);
  server.stream?.({ type: 'pending' });
  dispatch(storageProviderActions.setItem({ key: 'accessToken', value: 'newest' }));
  expect(price()).toBe(93);
  server.stream?.({ type: 'open' });
  expect(price()).toBeUndefined();

  dispatch(actions.subscribeCashoutSSE());
  expect(server.openStreams).toHaveLength(1);
  dispatch(actions.unsubscribeCashoutSSE());
  expect(server.openStreams).toEqual([]);

  signOut();
  dispatch(actions.subscribeCashoutSSE(), actions.unsubscribeCashoutSSE());
  signIn();
  expect(server.openStreams).toEqual([]);
});

it('sells once, for the price that was confirmed, however often it is pressed', async () => {
  await start();
  dispatch(actions.setCurrentCashout({ betId: 'bet 1' }));
  offer(7000);
  dispatch(actions.makeCashout(), actions.unsetCurrentCashout(), actions.makeCashout());
  offer(0, 'bet 1', true);
  api.getBetsStatistics.mockClear();
  await wait();
  expect(api.sellBet.mock.calls).toEqual([
    [{ betSale: { accountId: 'a', betId: 'bet 1', cashoutAmount: 9050 } }],
  ]);
  expect(bet()).toMatchObject({ status: 'SOLD', amount: 9050 });
  expect([view(), price(), price('bet 2')]).toEqual(['success', undefined, 50]);
  expect(api.getBetsStatistics).toHaveBeenCalledTimes(1);

  await wait(TIME_DELAY_MAKE_CASHOUT - 1000);
  sell('bet 2');
  expect(view()).toBe('none');
  await wait();
  expect(view()).toBe('success');
  await wait(TIME_DELAY_MAKE_CASHOUT - 1);
  expect(view()).toBe('success');
  await wait(1);
  expect(view()).toBe('none');
});

it.each<[string, Error, string, number | undefined, number]>([
  [
    'the price has changed',
    answerOf(400, 'INCORRECT_CASHOUT_AMOUNT'),
    'bet amount has changed',
    undefined,
    1,
  ],
  ['another refusal', answerOf(400, 'OTHER'), 'something went wrong try again', 90.5, 1],
  ['a failure of the server', answerOf(500, 'CASHOUT_NOT_AVAILABLE'), 'selling bet', undefined, 0],
  ['a lost answer', noAnswer(), 'something went wrong try again', undefined, 0],
])('tells what became of the sale after %s', async (_name, failure, title, priceAfter, streams) => {
  await start();
  api.getBets.mockClear();
  server.bets = server.bets.map((one) => ({ ...one, status: 'SOLD', amount: 9050 }));
  server.failure = failure;
  sell();
  await wait();
  const isDoubtful = streams === 0;
  expect(view()).toBe('error');
  expect(selectCashoutError(store.getState())?.title).toBe(
    isDoubtful ? 'something went wrong try again' : title,
  );
  expect(price()).toBe(priceAfter);
  expect(server.openStreams).toHaveLength(streams);
  await wait(TIME_DELAY_MAKE_CASHOUT + ANSWER_TIME);
  expect(view()).toBe('none');
  expect(api.sellBet).toHaveBeenCalledTimes(1);
  expect(api.getBets).toHaveBeenCalledTimes(isDoubtful ? 2 : 0);
});

it('opens no stream behind a tab that was left during a refused sale', async () => {
  await start();
  server.failure = answerOf(400, 'CASHOUT_NOT_AVAILABLE');
  sell();
  dispatch(actions.unsubscribeCashoutSSE());
  await wait();
  expect(view()).toBe('error');
  expect(server.openStreams).toEqual([]);
});
