import type { Dice } from './dice';
import { kindEntries, kinds } from './kinds';
import type { Kind } from './log';
import { startSession } from './session';
import { createUser, placeBetsWithCashOut } from './user';

const ORDERS = 7;
/**
 * If the app doesn't know whether a bet, cash-out or withdrawal was accepted, it keeps asking the server for at most
 * this time.
 */
const LONGEST_SEARCH_SECONDS = 330;

const orderWeights = Object.fromEntries(kindEntries.map(([kind, { weight }]) => [kind, weight])) as Record<
  Kind,
  number
>;

const interruptionWeights = { none: 8, restart: 2, offline: 3, 'another log-in': 2, 'a full device': 1 };

/**
 * Makes one random event four times as frequent, such as a restart of the app. Many faults of the app appear only if
 * the same event happens several times.
 */
const preferOne = <Name extends string>(dice: Dice, weights: Record<Name, number>): Record<Name, number> => {
  const favourite = dice.choose(weights);
  return { ...weights, [favourite]: weights[favourite] * 4 };
};

/**
 * Lets a user place random bets, cash-outs and withdrawals, interrupted by random events such as restarts of the app.
 * Returns a log of everything that happened.
 */
export const placeRandomOrders = async (dice: Dice) => {
  const session = await startSession(dice);
  const { connection, log, sandbox } = session;
  const user = createUser(session);
  placeBetsWithCashOut(session, ORDERS);
  if (dice.isOneOutOf(3)) sandbox.habits.listDelayMs = Math.round(dice.between(500, 4000));
  if (dice.isOneOutOf(3)) connection.dateAheadSeconds = Math.round(dice.between(-5, 5) * 10) / 10;
  if (dice.isOneOutOf(3)) connection.slowReadRatio = 2;
  const orders = preferOne(dice, orderWeights);
  const interruptions = preferOne(dice, interruptionWeights);
  const lag = sandbox.habits.listDelayMs / 1000;
  const text = `lists ${lag} s late, Date ${connection.dateAheadSeconds} s ahead, one read in ${connection.slowReadRatio} slow`;
  log.add({ what: 'event', text });

  let sum = 1000;
  const placeOrder = async () => {
    // Repeat the same sum sometimes, because the app may confuse two bets, cash-outs or withdrawals with the same sum.
    if (!dice.isOneOutOf(4)) sum += 1;
    const { place, placeRandomly } = kinds[dice.choose(orders)];
    await (placeRandomly ? placeRandomly(user, sum, dice) : place(user, sum));
  };
  /** Waits for a random time of up to 6 seconds, or in one out of four cases up to 60 seconds. */
  const pause = () => session.app().wait(Math.ceil(dice.between(0, dice.isOneOutOf(4) ? 60 : 6)));

  for (let count = 0; count < ORDERS; count++) {
    await placeOrder();
    await pause();
    const interruption = dice.choose(interruptions);
    if (interruption === 'none') continue;
    if (interruption === 'restart') await session.restart();
    if (interruption === 'a full device') session.fillDevice();
    if (interruption === 'another log-in') await session.logInAgain();
    if (interruption === 'offline') {
      session.setOnline(false);
      await session.app().wait(Math.round(dice.between(1, 90)));
      session.setOnline(true);
    }
    await pause();
  }
  sandbox.habits.listDelayMs = 0;
  // Open the list of bets. If the app has restarted during a cash-out, it reports the result only when this list is
  // open.
  session.app().open('BetsTab');
  await session.app().wait(10);
  session.openQuietScreen();
  await session.app().wait(LONGEST_SEARCH_SECONDS);
  await session.stop();
  return log;
};
