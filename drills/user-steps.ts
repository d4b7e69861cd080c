import * as streams from 'node:stream/web';
import type { BasketRecord, Sandbox, SandboxOptions } from '../sandbox';
import { startTestSandbox } from '../sandbox/server/testing';
import type { App } from './app';

// Use Node's own streams, because the simulated server needs them for its responses. Jest's environment for React
// Native has replaced them.
const { ReadableStream, TransformStream, ByteLengthQueuingStrategy } = streams;
Object.assign(globalThis, { ReadableStream, TransformStream, ByteLengthQueuingStrategy });

const HOME_WINS = 1021;

export const logIn = ({ world, sessions }: Sandbox, userIndex = 0) => {
  const user = world.users()[userIndex];
  if (!user) throw new Error(`There is no test user ${userIndex}`);
  const { access_token: accessToken, refresh_token: refreshToken } = sessions.signIn(user.id);
  return { user, tokens: { accessToken, refreshToken } };
};

/** Starts a simulated server. Its first user has data for all screens, including running bets and a filled bet slip. */
export const startFullSandbox = async (habits?: SandboxOptions['habits']) => {
  const sandbox = await startTestSandbox({ scenario: 'quiet', habits });
  const { user, tokens } = logIn(sandbox);
  const send = (path: string, method: string, body?: object) =>
    sandbox.handleRequest(
      new Request(`http://sandbox/api${path}`, {
        method,
        headers: { authorization: `Bearer ${tokens.accessToken}`, 'content-type': 'application/json' },
        body: JSON.stringify(body),
      }),
    );
  const addToSlip = async (eventId: number) => {
    const markets = sandbox.world.probabilities(eventId)?.markets ?? [];
    const odd = markets
      .flatMap(({ probabilities }) => probabilities)
      .find(({ outcomeTypeId }) => outcomeTypeId === HOME_WINS);
    const response = await send(`/accounts/${user.accountId}/basket`, 'PATCH', odd);
    const { outcomes }: BasketRecord = await response.json();
    return outcomes.map(({ id, probability }) => ({ outcomeId: id, coefficient: probability.odd }));
  };
  for (const eventId of [1002, 1003]) {
    const bet = { systemSize: 0, bet: 50_000, betType: 'ORDINAR', bonusWallet: false };
    const items = [{ ...bet, outcomes: await addToSlip(eventId) }];
    const response = await send('/bets', 'POST', { accountId: user.accountId, saveAny: 'ALWAYS', items });
    if (!response.ok) throw new Error(`The sandbox has refused a bet with status ${response.status}`);
  }
  const [bet] = sandbox.world.bookmaker.bets(user.accountId);
  if (bet) bet.coupon = sandbox.world.account(user.accountId)?.coupons[0];
  for (const eventId of [2004, 1001]) await addToSlip(eventId);
  return sandbox;
};

/**
 * Makes the simulated server send live updates that aren't odds: a new balance, and a match that is suspended and then
 * continues.
 */
export const sendOtherUpdates = ({ world }: Sandbox) => {
  const [user] = world.users();
  if (user) world.moveMoney(user.accountId, { balance: 100 });
  world.setEventStatus(1002, 'EVENT_SUSPENDED');
  world.setEventStatus(1002, 'EVENT_TRADING');
};

/** The steps of a user by name, such as opening a screen. Each step continues where the previous one has ended. */
type Steps = Record<string, (app: App) => void>;

/** Opens the main screens one after another. */
export const screens: Steps = {
  Home: () => {},
  'live match': (app) => app.open('HomeLiveEvent', { eventId: 1001 }),
  'next match': (app) => app.open('HomeLineEvent', { eventId: 2004 }),
  'live matches': (app) => app.open('SportTab'),
  tournaments: (app) => app.open('SportLine'),
  'upcoming matches': (app) => app.press('Quiet League'),
  favourites: (app) => app.open('SportFavorite'),
  'running bets': (app) => app.open('BetsTab'),
  'settled bets': (app) => app.press('History'),
  profile: (app) => app.open('ProfileTab'),
  'personal data': (app) => app.open('PersonalData'),
  messages: (app) => app.open('Notifications'),
  'transaction history': (app) => app.open('BalanceHistory'),
  deposit: (app) => app.open('Balance'),
  coupons: (app) => app.open('Freebets'),
  results: (app) => app.open('Results'),
  'bet slip': (app) => app.open('BasketModal'),
};

/** Places an accumulator and a single bet. The bet slip must already be open. */
const bets: Steps = {
  accumulator: (app) => app.press('Accumulator'),
  'accumulator with a stake': (app) => app.type(/^Bet amount/, '1000'),
  'placed accumulator': (app) => app.press('Place bet'),
  'odds of a match': (app) => app.open('HomeLineEvent', { eventId: 2001 }),
  'selected odd': (app) => app.press('Astana +1'),
  'suggested stake': (app) => app.press('1\u00a0000 ₸'),
  'placed single bet': (app) => app.press('Place bet'),
};

const search: Steps = {
  search: (app) => app.open('Search'),
  'search results': (app) => app.type(/^Search/, 'Almaty'),
};

export const deposit: Steps = {
  'deposit method groups': (app) => app.open('Balance', { type: 'Deposit' }),
  'deposit methods': (app) => app.press('Continue'),
  'deposit amount': (app) => app.press('Bank card'),
  'typed deposit amount': (app) => app.type(/^Deposit amount/, '2500'),
  'payment page': (app) => app.press('Top up'),
};

export const withdrawal: Steps = {
  'earlier withdrawals': (app) => {
    app.open('BalanceHistory');
    app.press('Withdrawal');
  },
  'withdrawal method groups': (app) => app.open('Balance', { type: 'Withdraw' }),
  'withdrawal methods': (app) => app.press('Continue'),
  'card number': (app) => app.press('Bank card'),
  'typed card number': (app) => app.type(/^Card number/, '4000123412341234'),
  'withdrawal amount': (app) => app.press('Continue'),
  'typed withdrawal amount': (app) => app.type(/^Withdrawal amount/, '4000'),
  'withdrawal code': (app) => app.press('Withdraw funds'),
  'finished withdrawal': (app) => {
    for (const digit of '1234') app.type(new RegExp(`^Confirmation ${digit}`), digit);
  },
};

const cryptocurrency: Steps = {
  cryptocurrencies: (app) => {
    app.open('Balance', { type: 'Deposit' });
    app.press('Cryptocurrency');
    app.press('Continue');
  },
  'wallet address': (app) => app.press('Litecoin'),
};

const verification: Steps = { 'secret questions': (app) => app.open('SelectControlQuestion') };

/**
 * Places bets, searches, deposits, withdraws, and opens the secret questions. Run the steps of `screens` first, because
 * the last of them opens the bet slip, where these steps begin.
 */
export const tasks: Steps = {
  ...bets,
  ...search,
  ...deposit,
  ...withdrawal,
  ...cryptocurrency,
  ...verification,
};
