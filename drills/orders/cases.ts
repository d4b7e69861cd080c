import type { createUser } from './deeds';
import { errorBody, NEVER } from './faults';
import type { Session } from './session';

type Case = (session: Session, user: ReturnType<typeof createUser>) => Promise<unknown>;

const CARD = '4000123412341234';
const OTHER_CARD = '4000123412345678';

const fine = { name: 'fine', arrives: 0.1, heard: 0.3 };
const lost = { name: 'done, and the answer lost', arrives: 0.1, heard: 0.5, as: 0 };
const neverThere = { name: 'lost', heard: 0.5, as: 0 };
const copied = { name: 'sent again by the browser', arrives: 0.1, copyArrives: 0.2, heard: 0.4 };
const undoneLater = { name: 'its answer lost, and undone later', arrives: 0.1, undone: 60, heard: 20, as: 0 };
const listed = {
  name: 'refused, and listed as such',
  arrives: 0.1,
  undone: 0,
  heard: 0.4,
  as: 400,
  body: errorBody('BET_SUSPENDED'),
};
const silent = { name: 'done, and never answered', arrives: 0.1, heard: NEVER };
const plainError = { name: 'lost in the server', heard: 0.5, as: 500 };
const slow = { name: 'slow', arrives: 1, heard: 15 };

/** What has once left a user with a wrong word, or with none. */
export const cases: Record<string, Case> = {
  'a bet whose copy was refused, with a slow basket': async ({ connection, sandbox, app }, user) => {
    connection.ways.push(copied);
    connection.slowPaths['/basket'] = 4.5;
    sandbox.habits.listsBehind = 2000;
    await user.bet(1001);
    await app().wait(20);
  },
  'a bet without an answer, by a server whose Date is ahead': async ({ connection, app }, user) => {
    connection.ways.push(lost);
    connection.dateAhead = 4.8;
    await user.bet(1001);
    await app().wait(20);
  },
  'a quick bet with a slow answer, and another sign-in meanwhile': async (session, user) => {
    session.connection.ways.push(slow);
    await user.quickBet(1001);
    await session.app().wait(4);
    await session.signInAgain();
    await session.app().wait(30);
  },
  'a wrong code, the right one without an answer, and a minute offline': async (session, user) => {
    session.connection.ways.push(fine, lost);
    session.sandbox.habits.listsBehind = 3000;
    await user.withdrawal(1001, CARD, ['9999', '1234']);
    await session.app().wait(1);
    session.setOnline(false);
    await session.app().wait(75);
    session.setOnline(true);
    await session.app().wait(30);
  },
  'the same sum again after a refused copy, a restart, and to another card': async (session, user) => {
    session.connection.ways.push(copied, fine);
    session.sandbox.habits.listsBehind = 4000;
    await user.withdrawal(1001, CARD);
    await session.app().wait(10);
    await session.restart();
    await user.withdrawal(1001, OTHER_CARD);
    await session.app().wait(10);
  },
  'another withdrawal before one without an answer is given up': async ({ connection, app }, user) => {
    connection.ways.push(neverThere);
    await user.withdrawal(1001, CARD);
    await app().wait(5);
    await user.withdrawal(1002, OTHER_CARD);
    await app().wait(70);
  },
  'a sale with a slow answer, and a restart meanwhile': async ({ connection, app, restart }, user) => {
    connection.ways.push(slow);
    await user.sale();
    await app().wait(3);
    await restart();
    app().open('BetsTab');
    await app().wait(30);
  },
  'a sale with a slow answer, and another sign-in meanwhile': async (session, user) => {
    session.connection.ways.push(slow);
    await user.sale();
    await session.app().wait(2);
    await session.signInAgain();
    await session.app().wait(30);
  },
  'a bet that is sold again after a restart, while the first sale is still looked for': async (
    session,
    user,
  ) => {
    session.connection.ways.push(neverThere, { ...slow, heard: 8 });
    await user.sale();
    await session.app().wait(2);
    await session.restart();
    await user.sale();
    await session.app().wait(30);
  },
  'a bet that is sold once more, as a sign-in has cut off its sale': async (session, user) => {
    session.connection.ways.push(
      { ...neverThere, arrives: 12 },
      { ...copied, arrives: 5, copyArrives: 6, heard: 7 },
    );
    await user.sale();
    await session.app().wait(1);
    await session.signInAgain();
    await user.sale();
    await session.app().wait(330);
  },
  'a withdrawal that fails while the app is closed': async (session, user) => {
    session.connection.ways.push(undoneLater);
    await user.withdrawal(1001, CARD);
    await session.app().wait(2);
    await session.restart(120);
    await session.app().wait(220);
  },
  'a withdrawal that is refused, and listed as failed': async ({ connection, app }, user) => {
    connection.ways.push(listed);
    await user.withdrawal(1001, CARD);
    await app().wait(90);
  },
  'a bet that is cancelled while the app is closed': async (session, user) => {
    session.connection.ways.push(undoneLater);
    await user.bet(1001);
    await session.app().wait(2);
    await session.restart(120);
    await session.app().wait(220);
  },
  'a quick bet on a connection that has died without a word': async ({ connection, app }, user) => {
    connection.ways.push(silent);
    await user.quickBet(1001);
    await app().wait(90);
  },
  'a bet that the server has lost, with a slow list': async ({ connection, app }, user) => {
    connection.ways.push(plainError);
    connection.slowPaths['/bets'] = 3;
    await user.bet(1001);
    await app().wait(330);
  },
  'a quick bet that the server has lost, with a slow list': async ({ connection, app }, user) => {
    connection.ways.push(plainError);
    connection.slowPaths['/bets'] = 3;
    await user.quickBet(1001);
    await app().wait(330);
  },
  'a bet that is refused, and listed as cancelled': async ({ connection, app }, user) => {
    connection.ways.push(listed);
    await user.bet(1001);
    await app().wait(90);
  },
};
