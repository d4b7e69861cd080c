import type { Dice } from './dice';
import { kindEntries, kinds } from './kinds';
import type { Kind } from './log';
import { startSession } from './session';
import { createUser, placeBetsWithCashOut } from './user';

const ORDERS = 7;
/** The app never searches for the result of a bet or other order for longer than this. */
const LONGEST_SEARCH_SECONDS = 330;

const orderWeights = Object.fromEntries(kindEntries.map(([kind, { weight }]) => [kind, weight])) as Record<
  Kind,
  number
>;

const interruptionWeights = { none: 8, restart: 2, offline: 3, 'another log-in': 2, 'a full device': 1 };

/**
 * Makes one random event more frequent, such as a restart, because many faults appear only if the same event happens
 * several times.
 */
const preferOne = <Name extends string>(dice: Dice, weights: Record<Name, number>): Record<Name, number> => {
  const favourite = dice.choose(weights);
  return { ...weights, [favourite]: weights[favourite] * 4 };
};

/** Lets a user place random bets and other orders with random interruptions. Returns the log. */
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
    // Repeat the same sum sometimes, because equal bets and other orders are difficult to tell apart.
    if (!dice.isOneOutOf(4)) sum += 1;
    const { place, placeRandomly } = kinds[dice.choose(orders)];
    await (placeRandomly ? placeRandomly(user, sum, dice) : place(user, sum));
  };
  /** Waits for whole seconds. After 0 seconds, the bet or other order may not even have been sent. */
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
  // Open the list of bets, because only this list reports the result of a cash-out from before a restart.
  session.app().open('BetsTab');
  await session.app().wait(10);
  session.openQuietScreen();
  await session.app().wait(LONGEST_SEARCH_SECONDS);
  await session.stop();
  return log;
};
