import * as streams from 'node:stream/web';
import type { BasketRecord, Sandbox, SandboxOptions } from '../sandbox';
import { startTestSandbox } from '../sandbox/server/testing';
import type { App } from './app';

// The test process has streams as phones do. The sandbox can't answer by those.
const { ReadableStream, TransformStream, ByteLengthQueuingStrategy } = streams;
Object.assign(globalThis, { ReadableStream, TransformStream, ByteLengthQueuingStrategy });

const HOME_WINS = 1021;

export const signIn = ({ world, sessions }: Sandbox, place = 0) => {
  const user = world.users()[place];
  if (!user) throw new Error(`There is no test user ${place}`);
  const { access_token: accessToken, refresh_token: refreshToken } = sessions.signIn(user.id);
  return { user, tokens: { accessToken, refreshToken } };
};

/** A betting server whose first user has a bit of everything: also running bets, and outcomes in the bet slip. */
export const startFullSandbox = async (habits?: SandboxOptions['habits']) => {
  const sandbox = await startTestSandbox({ scenario: 'quiet', habits });
  const { user, tokens } = signIn(sandbox);
  const send = (path: string, method: string, body?: object) =>
    sandbox.ask(
      new Request(`http://sandbox/api${path}`, {
        method,
        headers: { authorization: `Bearer ${tokens.accessToken}`, 'content-type': 'application/json' },
        body: JSON.stringify(body),
      }),
    );
  const choose = async (eventId: number) => {
    const markets = sandbox.world.probabilities(eventId)?.markets ?? [];
    const odd = markets
      .flatMap(({ probabilities }) => probabilities)
      .find(({ outcomeTypeId }) => outcomeTypeId === HOME_WINS);
    const answer = await send(`/accounts/${user.accountId}/basket`, 'PATCH', odd);
    const { outcomes }: BasketRecord = await answer.json();
    return outcomes.map(({ id, probability }) => ({ outcomeId: id, coefficient: probability.odd }));
  };
  for (const eventId of [1002, 1003]) {
    const bet = { systemSize: 0, bet: 50_000, betType: 'ORDINAR', bonusWallet: false };
    const items = [{ ...bet, outcomes: await choose(eventId) }];
    const placed = await send('/bets', 'POST', { accountId: user.accountId, saveAny: 'ALWAYS', items });
    if (!placed.ok) throw new Error(`The bet was answered by ${placed.status}`);
  }
  for (const eventId of [2004, 1001]) await choose(eventId);
  return sandbox;
};

/** What streams tell of besides odds and scores. */
export const moveOn = ({ world }: Sandbox) => {
  const [user] = world.users();
  if (user) world.moveMoney(user.accountId, { balance: 100 });
  world.setEventStatus(1002, 'EVENT_SUSPENDED');
  world.setEventStatus(1002, 'EVENT_TRADING');
};

/** The main screens, and the way to each from the one before. */
export const screens: Record<string, (app: App) => void> = {
  Home: () => {},
  'live match': (app) => app.open('HomeLiveEvent', { eventId: 1001 }),
  'next match': (app) => app.open('HomeLineEvent', { eventId: 2004 }),
  'live matches': (app) => app.open('SportTab'),
  tournaments: (app) => app.open('SportLine'),
  'matches to come': (app) => app.press('Quiet League'),
  favourites: (app) => app.open('SportFavorite'),
  'running bets': (app) => app.open('BetsTab'),
  'settled bets': (app) => app.press('History'),
  profile: (app) => app.open('ProfileTab'),
  'personal data': (app) => app.open('PersonalData'),
  messages: (app) => app.open('Notifications'),
  'money in and out': (app) => app.open('BalanceHistory'),
  deposit: (app) => app.open('Balance'),
  coupons: (app) => app.open('Freebets'),
  results: (app) => app.open('Results'),
  'bet slip': (app) => app.open('BasketModal'),
};

type Steps = typeof screens;

// What a user does, each step where the one before has led.

/** Begins in the bet slip. */
const bets: Steps = {
  accumulator: (app) => app.press('Accumulator'),
  'its stake': (app) => app.type(/^Bet amount/, '1000'),
  'placed bet': (app) => app.press('Place bet'),
  'odds of a match': (app) => app.open('HomeLineEvent', { eventId: 2001 }),
  'chosen odd': (app) => app.press('+1'),
  'stake from a choice': (app) => app.press('1\u00a0000 ₸'),
  'single bet': (app) => app.press('Place bet'),
};

const search: Steps = {
  'search for matches': (app) => app.open('Search'),
  'found matches': (app) => app.type(/^Search/, 'Almaty'),
};

export const deposit: Steps = {
  'ways to pay in': (app) => app.open('Balance', { type: 'Deposit' }),
  'ways of a kind': (app) => app.press('Continue'),
  'sum to pay in': (app) => app.press('Bank card'),
  'typed sum': (app) => app.type(/^Deposit amount/, '2500'),
  'payment page': (app) => app.press('Top up'),
};

export const withdrawal: Steps = {
  'money taken out before': (app) => {
    app.open('BalanceHistory');
    app.press('Withdrawal');
  },
  'ways to take out': (app) => app.open('Balance', { type: 'Withdraw' }),
  'ways out of a kind': (app) => app.press('Continue'),
  card: (app) => app.press('Bank card'),
  'its number': (app) => app.type(/^Card number/, '4000123412341234'),
  'sum to take out': (app) => app.press('Continue'),
  'typed sum to take out': (app) => app.type(/^Withdrawal amount/, '4000'),
  code: (app) => app.press('Withdraw funds'),
  withdrawal: (app) => {
    for (const digit of '1234') app.type(new RegExp(`^Confirmation ${digit}`), digit);
  },
};

const coin: Steps = {
  coins: (app) => {
    app.open('Balance', { type: 'Deposit' });
    app.press('Cryptocurrency');
    app.press('Continue');
  },
  'address of a coin': (app) => app.press('Litecoin'),
};

export const deeds: Steps = { ...bets, ...search, ...deposit, ...withdrawal, ...coin };
