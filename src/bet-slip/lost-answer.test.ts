import { act } from '@testing-library/react-native';
import { accountProviderActions } from '@/account/provider/slice';
import { answerOf, noAnswer, refusal } from '@/api/testing/failed-requests';
import { container } from '@/core/ioc';
import { INetworkServiceTid } from '@/core/services/network-service';
import { cameBack } from '@/core/store/came-back';
import { getEncryptedStore } from '@/platform/encrypted-store';
import { basketOutcome } from './outcomes/testing/basket-outcome';
import { selectOutcomeStakeAmount } from './selectors/slip';
import { getBets } from './server/bets';
import { basketProviderActions as actions } from './state/slice';
import { look, runSlip, type Slip } from './testing/run-slip';

const { makeBet, setOrdinarAmount } = actions;

const stake = (outcomeId: string, amount: string) => setOrdinarAmount({ outcomeId, amount });

const PLACED = 'Bet successfully placed!';
const FAILED = 'An error occured';
const ACCEPTING = "We don't know yet whether your bet was placed";
const NOT_PLACED = 'The bet was not placed';

beforeEach(() => {
  jest.useFakeTimers();
  getEncryptedStore().clearAll();
});
afterEach(() => jest.useRealTimers());

const failAfter = (milliseconds: number, error: unknown) =>
  new Promise<never>((_, reject) => setTimeout(() => reject(error), milliseconds));

/** Places a bet on outcome A. Without `takenAfter`, the bet never reaches the server. */
const place = async (slip: Slip, answer: Promise<never>, takenAfter?: number) => {
  slip.api.makeBet.mockImplementationOnce(({ newBetList }) => {
    if (takenAfter !== undefined) setTimeout(() => slip.takeBet(newBetList), takenAfter);
    return answer;
  });
  await slip.dispatch(stake('A', '100'), makeBet());
};

const betOnA = (amount: number) =>
  ({ items: [{ outcomes: [{ outcomeId: 'A' }], bet: 100 * amount, betType: 'ORDINAR' }] }) as never;

const offerAgain = async (slip: Slip) => {
  slip.server.basket = [basketOutcome('A')];
  await slip.dispatch(actions.getBasketSuccess({ outcomes: slip.server.basket }));
};

describe('without an answer', () => {
  const taken = { slip: [], balance: 900, told: [PLACED], bets: [100_00], status: 'init' };
  const unknown = { slip: ['A'], balance: 1000, told: [ACCEPTING], bets: [], status: 'init' };

  const serverError = answerOf(500, { errors: [{ code: 'SERVER_ERROR' }] });

  it.each([
    ['broke after the bet', 50, noAnswer(), 0, 3000],
    ['broke while the server was still busy', 11_000, noAnswer(), 16_000, 21_000],
    ['died without an error', 300_000, noAnswer(), 0, 14_000],
    ['went through a proxy that gave up', 50, answerOf(502, '<html>'), 3000, 9000],
    ['ended in a server that failed after it', 50, serverError, 0, 3000],
    ['broke, and the browser sent a copy', 50, refusal('BETS_OUTCOMES_INEQUALITY'), 0, 3000],
    ['broke, and the copy came too early', 50, refusal('BASKET_IN_PROCESSING'), 8000, 15_000],
  ])('finds a bet in the list of bets when the connection %s', async (_, end, error, takenAfter, found) => {
    const slip = await runSlip(basketOutcome('A'));
    slip.server.ahead = -300_000;
    await place(slip, failAfter(end, error), takenAfter);
    await slip.wait(takenAfter);
    expect(look(slip).told).toEqual([]);
    await slip.wait(found - takenAfter);
    expect(look(slip)).toEqual(taken);
    expect(slip.api.makeBet).toHaveBeenCalledTimes(1);
  });

  it('leaves a bet that is nowhere to the history after a minute, and takes its stake out of the slip', async () => {
    const slip = await runSlip(basketOutcome('A'), basketOutcome('B'));
    await slip.dispatch(stake('B', '60'));
    slip.api.getBets.mockRejectedValue(noAnswer());
    await place(slip, failAfter(50, noAnswer()));
    await slip.wait(59_000);
    await slip.dispatch(makeBet());
    expect(look(slip)).toMatchObject({ told: [], status: 'loading' });
    await slip.wait(5000);
    expect(look(slip)).toEqual({ ...unknown, slip: ['A', 'B'] });
    expect(selectOutcomeStakeAmount(slip.getState(), 'A')).toBe('');
    expect(slip.api.makeBet).toHaveBeenCalledTimes(1);
  });

  it.each([
    [
      'an equal bet from before the press',
      async (slip: Slip) => {
        await slip.dispatch(stake('A', '100'), makeBet());
        await slip.wait(5000);
        slip.server.basket = [basketOutcome('A')];
        await slip.wait(5000);
      },
    ],
    [
      'an equal bet of two seconds ago, when answers come slowly',
      async (slip: Slip) => {
        await slip.dispatch(stake('A', '100'), makeBet());
        await slip.wait(2200);
        await offerAgain(slip);
        const list = slip.api.getBets.getMockImplementation();
        slip.api.getBets.mockImplementation(async () => {
          const answer = list?.();
          await new Promise((resolve) => setTimeout(resolve, 3000));
          return answer as never;
        });
      },
    ],
    [
      'an equal bet of another device, placed in the same second and listed by then,',
      async (slip: Slip) => {
        slip.takeBet(betOnA(100));
        await Promise.all([getBets({}), slip.wait(200)]);
        await offerAgain(slip);
      },
    ],
    ['a basket that was emptied on another device', async () => {}],
  ])('takes %s for no answer', async (_, prepare) => {
    const slip = await runSlip(basketOutcome('A'));
    slip.server.ahead = 300_000;
    await prepare(slip);
    const before = slip.told();
    await place(slip, failAfter(50, noAnswer()));
    slip.server.basket = [];
    await slip.wait(62_000);
    expect(slip.told()).toEqual([...before, ACCEPTING]);
  });

  it('says meanwhile that there is no connection, and looks as soon as it is back', async () => {
    const slip = await runSlip(basketOutcome('A'));
    const network = container.get(INetworkServiceTid);
    const { getBets, getBasket } = slip.api;
    const look = getBets.getMockImplementation();
    getBets.mockRejectedValue(noAnswer());
    getBasket.mockRejectedValue(noAnswer());
    act(() => network.setConnected(false));
    await place(slip, failAfter(50, noAnswer()), 0);
    await slip.wait(20_000);
    expect(slip.told()).toEqual(['No internet connection']);
    getBets.mockImplementation(look);
    act(() => network.setConnected(true));
    await slip.dispatch(cameBack());
    await slip.wait(300);
    expect(slip.told()).toEqual(['No internet connection', PLACED]);
  });

  it('says so of a bet that never arrived while the phone slept, and lets it be placed again', async () => {
    const slip = await runSlip(basketOutcome('A'));
    await place(slip, failAfter(50, noAnswer()));
    jest.setSystemTime(Date.now() + 3_600_000);
    await slip.wait(7000);
    expect(look(slip)).toMatchObject({ told: [NOT_PLACED], balance: 1000, status: 'init' });
    await slip.dispatch(makeBet());
    await slip.wait(200);
    expect(look(slip).bets).toEqual([100_00]);
  });

  it('puts it right when the phone delivers the bet only as it wakes', async () => {
    const slip = await runSlip(basketOutcome('A'));
    slip.api.makeBet.mockImplementationOnce(async ({ newBetList }) => {
      await new Promise((resolve) => setTimeout(resolve, 14_000));
      slip.takeBet(newBetList);
      return { headers: { date: '' } };
    });
    await slip.dispatch(stake('A', '100'), makeBet());
    jest.setSystemTime(Date.now() + 420_000);
    await slip.wait(13_000);
    expect(slip.told()).toEqual([NOT_PLACED]);
    await slip.wait(4000);
    expect(look(slip)).toMatchObject({ told: [NOT_PLACED, PLACED], slip: [], balance: 900 });
  });

  it('takes one that arrives so late for no proof of another that was refused meanwhile', async () => {
    const slip = await runSlip(basketOutcome('A'));
    slip.api.makeBet.mockImplementationOnce(async ({ newBetList }) => {
      await new Promise((resolve) => setTimeout(resolve, 14_000));
      slip.takeBet(newBetList);
      return { headers: { date: '' } };
    });
    await slip.dispatch(stake('A', '100'), makeBet());
    jest.setSystemTime(Date.now() + 420_000);
    await slip.wait(13_000);
    await place(slip, failAfter(50, refusal('BET_SUSPENDED')));
    await slip.wait(20_000);
    expect(slip.told()).toEqual([NOT_PLACED, 'Betting is suspended', PLACED]);
  });

  it('tells a refusal that an equal bet of a moment ago is no reason to doubt', async () => {
    const slip = await runSlip(basketOutcome('A'));
    await slip.dispatch(stake('A', '100'), makeBet());
    await slip.wait(2200);
    await offerAgain(slip);
    await place(slip, failAfter(50, refusal('BETS_INSUFFICIENT_BALANCE')));
    await slip.wait(300);
    expect(slip.told()).toEqual([PLACED, 'There are no sufficient funds on the account']);
  });

  it('leaves a bet to the history when the server failed, and its list can’t be read', async () => {
    const slip = await runSlip(basketOutcome('A'));
    slip.api.getBets.mockResolvedValue({
      data: { items: [{ bet: 100_00, timestamp: '' }], hasMore: false },
      headers: { date: new Date().toUTCString() },
    });
    await place(slip, failAfter(50, serverError), 0);
    await slip.wait(1000);
    expect(look(slip)).toMatchObject({ told: [ACCEPTING], balance: 900, status: 'init' });
  });

  it('waits for a slow server that hides its list, and asks for that no longer than it helps', async () => {
    const slip = await runSlip(basketOutcome('A'));
    slip.api.getBets.mockRejectedValue(answerOf(403, {}));
    slip.api.makeBet.mockImplementationOnce(async ({ newBetList }) => {
      await new Promise((resolve) => setTimeout(resolve, 14_000));
      slip.takeBet(newBetList);
      return { headers: { date: '' } };
    });
    await slip.dispatch(stake('A', '100'), makeBet());
    await slip.wait(18_000);
    expect(slip.told()).toEqual([PLACED]);

    await offerAgain(slip);
    await place(slip, failAfter(50, noAnswer()));
    await slip.wait(340_000);
    slip.api.getBets.mockClear();
    await slip.wait(60_000);
    expect(slip.told()).toEqual([PLACED, ACCEPTING]);
    expect(slip.api.getBets).not.toHaveBeenCalled();
  });

  it('reports a refusal by a gateway as a failure', async () => {
    const slip = await runSlip(basketOutcome('A'));
    await place(slip, failAfter(50, answerOf(403, '<html>')));
    await slip.wait(3000);
    expect(look(slip)).toMatchObject({ told: [FAILED], balance: 1000, status: 'init' });
  });

  it.each([
    ['was placed, though the list shows it only later', 0, [ACCEPTING, PLACED], 900],
    ['was not placed', undefined, [ACCEPTING, NOT_PLACED], 1000],
  ])(
    'says after a 500 that the result is not known yet, and then that the bet %s',
    async (_, takenAfter, told, balance) => {
      const slip = await runSlip(basketOutcome('A'));
      slip.server.behind = 3000;
      await place(slip, failAfter(50, serverError), takenAfter);
      await slip.wait(2000);
      expect(look(slip)).toMatchObject({ told: [ACCEPTING], status: 'init' });
      await slip.wait(70_000);
      expect(look(slip)).toMatchObject({ told, balance });
    },
  );
});

describe.each([
  ['tells all', {}],
  ['tells whole seconds', { wholeSeconds: true }],
  ['is behind', { behind: 2000 }],
  ['is behind and tells whole seconds', { behind: 2000, wholeSeconds: true }],
])('by a list that %s', (_server, habits) => {
  const CHANGED = 'The odds for the event have changed';
  const isBehind = 'behind' in habits;

  it.each([
    ['was taken, its answer got lost', noAnswer(), 0, [PLACED]],
    [
      'was taken, and the browser’s copy refused for what has happened since',
      refusal('BET_CHANGED_COEFFICIENT'),
      0,
      isBehind ? [CHANGED, PLACED] : [PLACED],
    ],
    ['was overtaken by its refused copy', refusal('BET_CHANGED_COEFFICIENT'), 3000, [CHANGED, PLACED]],
    ['was refused', refusal('BET_CHANGED_COEFFICIENT'), undefined, [CHANGED]],
    ['never arrived', noAnswer(), undefined, [ACCEPTING, NOT_PLACED]],
  ])('learns of a bet like the last one that it %s', async (_fate, error, takenAfter, told) => {
    const slip = await runSlip(basketOutcome('A'));
    Object.assign(slip.server, habits);
    await slip.dispatch(stake('A', '100'), makeBet());
    await slip.wait(2200);
    await offerAgain(slip);
    await place(slip, failAfter(50, error), takenAfter);
    await slip.wait(320_000);
    expect(slip.told()).toEqual([PLACED, ...told]);
    const isTaken = takenAfter !== undefined;
    expect(look(slip)).toMatchObject({ slip: isTaken ? [] : ['A'], balance: isTaken ? 800 : 900 });
  });
});

it('takes a bet that is placed after a refusal for no proof of the refused one', async () => {
  const slip = await runSlip(basketOutcome('A'));
  await place(slip, failAfter(50, refusal('BET_SUSPENDED')));
  await slip.wait(300);
  await slip.dispatch(makeBet());
  await slip.wait(2500);
  // The phone sleeps for an hour. Then the user places an equal bet.
  jest.setSystemTime(Date.now() + 3_600_000);
  await offerAgain(slip);
  await slip.dispatch(stake('A', '100'), makeBet());
  await slip.wait(20_000);
  expect(slip.told()).toEqual(['Betting is suspended', PLACED, PLACED]);
});

it('keeps nobody waiting for the reason of a refusal', async () => {
  const slip = await runSlip(basketOutcome('A'));
  await place(slip, failAfter(50, refusal('BET_SUSPENDED')));
  await slip.wait(200);
  expect(slip.told()).toEqual(['Betting is suspended']);
  slip.api.getBets.mockImplementation(() => failAfter(10_000, noAnswer()));
  await place(slip, failAfter(50, refusal('BET_SUSPENDED')));
  await slip.wait(1700);
  // Some servers refuse a bet with status 500.
  await place(slip, failAfter(50, answerOf(500, { errors: [{ code: 'BET_SUSPENDED' }] })));
  await slip.wait(1700);
  // The second message was still queued, and was removed when the next bet was sent.
  expect(slip.told()).toEqual(Array(2).fill('Betting is suspended'));
});

describe('when the last run ended during a bet', () => {
  const items = [{ betType: 'ORDINAR', stake: 100_00, outcomeKeys: ['E65---O1---P'] }];
  const keep = (id: string, age: number, changes: object) => {
    const content = { betType: 'Ordinar', amount: '100', outcomeIds: ['A'], items };
    const sent = { id, content, accountId: 'a', sentAt: Date.now() - age, earlier: [], ...changes };
    getEncryptedStore().set(`order bet ${id}`, JSON.stringify(sent));
  };
  const restart = async (accountId = 'a', age = 12_000) => {
    keep('1', age, { accountId });
    const slip = await runSlip(basketOutcome('A'), basketOutcome('B'));
    await slip.wait(2500);
    return slip;
  };

  it('waits for a server that is still busy with it', async () => {
    const slip = await restart();
    expect(look(slip)).toMatchObject({ status: 'loading', slip: ['A', 'B'] });
    slip.takeBet(betOnA(100));
    await slip.wait(7000);
    expect(look(slip)).toMatchObject({ told: [PLACED], slip: ['B'], status: 'init' });
    expect(slip.api.makeBet).not.toHaveBeenCalled();
  });

  it('leaves it to the history at last, and says so only once', async () => {
    const slip = await restart();
    await slip.wait(48_000);
    expect(look(slip)).toMatchObject({ told: [ACCEPTING], slip: ['A', 'B'], status: 'init' });
    await slip.dispatch(accountProviderActions.getDefaultAccount());
    await slip.wait(3000);
    expect(slip.told()).toEqual([ACCEPTING]);
  });

  it('says at once that one of yesterday has never arrived', async () => {
    const slip = await restart('a', 24 * 3_600_000);
    expect(look(slip)).toMatchObject({ told: [NOT_PLACED], slip: ['A', 'B'], status: 'init' });
    expect(slip.toasts.notificationConfigs[0]?.subtitle).toMatch(
      /^Single bet for the amount 100 ₸, \d+ \w+ \d\d:\d\d$/,
    );
  });

  it('takes an equal bet that was placed elsewhere hours later for no proof of it', async () => {
    keep('1', 24 * 3_600_000, {});
    keep('2', 24 * 3_600_000, { told: { as: 'refused', at: Date.now() - 24 * 3_600_000 } });
    const slip = await runSlip(basketOutcome('A'));
    slip.takeBet({ items: [{ outcomes: [{ outcomeId: 'A' }], bet: 100_00, betType: 'ORDINAR' }] } as never);
    await slip.wait(10_000);
    expect(slip.told()).toEqual([NOT_PLACED]);
  });

  it('forgets one that was placed yesterday', async () => {
    keep('1', 24 * 3_600_000, { told: { as: 'made', at: Date.now() - 24 * 3_600_000 } });
    await runSlip();
    expect(getEncryptedStore().getAllKeys()).toEqual([]);
  });

  it('looks on for each of several, also for one without the slip, and keeps nobody from betting', async () => {
    const quickBet = {
      betType: 'Ordinar',
      amount: '70',
      outcomeIds: [],
      items: [{ ...items[0], stake: 70_00 }],
    };
    keep('1', 100_000, { told: { as: 'unknown', at: Date.now() } });
    keep('2', 5000, { content: quickBet });
    const slip = await runSlip(basketOutcome('A'));
    slip.takeBet(betOnA(70));
    expect(look(slip).status).toBe('init');
    await slip.wait(210_000);
    expect(slip.told()).toEqual([PLACED, NOT_PLACED]);
  });

  it('says nothing when another tab has heard of it', async () => {
    const slip = await restart();
    keep('1', 12_000, { told: { as: 'made', at: Date.now() } });
    await slip.wait(60_000);
    expect(look(slip)).toMatchObject({ told: [], status: 'init' });
  });

  it('tells nobody else', async () => {
    const slip = await restart('of another');
    expect(look(slip)).toMatchObject({ told: [], status: 'init' });
  });
});
