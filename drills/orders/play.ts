import { createUser, placeBetsForSale } from './deeds';
import type { Dice } from './dice';
import { startSession } from './session';

const ORDERS = 7;
/** In seconds. After that nobody looks for a bet any more. */
const PATIENCE = 330;

const usualDeeds = { bet: 4, 'quick bet': 4, sale: 3, withdrawal: 4 };

/** Between two orders. */
const usualTroubles = { none: 8, restart: 2, offline: 3, 'another sign-in': 2, 'a full device': 1 };

/** Faults often need the same thing more than once, so most days have more of one. */
const prefer = <Name extends string>(dice: Dice, usual: Record<Name, number>) => {
  const favourite = dice.choose(usual);
  return { ...usual, [favourite]: usual[favourite] * 4 };
};

/** A user with some orders, and all that may go wrong with them. */
export const play = async (dice: Dice) => {
  const session = await startSession(dice);
  const { connection, log, sandbox } = session;
  const user = createUser(session);
  placeBetsForSale(session, ORDERS);
  if (dice.isOneIn(3)) sandbox.habits.listsBehind = Math.round(dice.between(500, 4000));
  if (dice.isOneIn(3)) connection.dateAhead = Math.round(dice.between(-5, 5) * 10) / 10;
  if (dice.isOneIn(3)) connection.slowReads = 2;
  const deeds = prefer(dice, usualDeeds);
  const troubles = prefer(dice, usualTroubles);
  const lag = sandbox.habits.listsBehind / 1000;
  const text = `lists ${lag} s behind, Date ${connection.dateAhead} s ahead, one read in ${connection.slowReads} slow`;
  log.add({ what: 'event', text });

  let sum = 1000;
  let card = 1;
  const order = async () => {
    // Sometimes the same again.
    if (!dice.isOneIn(4)) sum += 1;
    const deed = dice.choose(deeds);
    if (deed === 'bet') await user.bet(sum);
    if (deed === 'quick bet') await user.quickBet(sum);
    if (deed === 'sale') await user.sale();
    if (deed === 'withdrawal') {
      if (dice.isOneIn(2)) card += 1;
      await user.withdrawal(sum, `400012341234${1000 + card}`, dice.isOneIn(4) ? ['9999', '1234'] : ['1234']);
    }
  };
  /** In whole seconds. Before the first is over, an order may not even have left. */
  const pause = () => session.app().wait(Math.ceil(dice.between(0, dice.isOneIn(4) ? 60 : 6)));

  for (let orders = 0; orders < ORDERS; orders++) {
    await order();
    await pause();
    const trouble = dice.choose(troubles);
    if (trouble === 'none') continue;
    if (trouble === 'restart') await session.restart();
    if (trouble === 'a full device') session.fillDevice();
    if (trouble === 'another sign-in') await session.signInAgain();
    if (trouble === 'offline') {
      session.setOnline(false);
      await session.app().wait(Math.round(dice.between(1, 90)));
      session.setOnline(true);
    }
    await pause();
  }
  sandbox.habits.listsBehind = 0;
  // Of a sale that a restart has cut off he hears where his bets are.
  session.app().open('BetsTab');
  await session.app().wait(10);
  session.rest();
  await session.app().wait(PATIENCE);
  await session.stop();
  return log;
};
