import { CARD, type Case, OTHER_CARD } from './deeds';
import { deeds, fullDeviceCases } from './full-device';
import {
  copied,
  doneWithError,
  fine,
  givenBack,
  listed,
  lost,
  neverThere,
  plainError,
  silent,
  slow,
  undoneLater,
} from './ways';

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
  'the same sum again after the bank has sent it back, without an answer': async (session, user) => {
    session.connection.ways.push(givenBack, lost);
    await user.withdrawal(1001, CARD);
    await session.app().wait(30);
    await user.withdrawal(1001, CARD);
    await session.app().wait(90);
  },
  'the same bet again after the first was cancelled, without an answer': async (session, user) => {
    session.connection.ways.push(givenBack, lost);
    await user.bet(1001);
    await session.app().wait(30);
    await user.bet(1001);
    await session.app().wait(90);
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
  ...Object.fromEntries(
    Object.entries(deeds).map(([name, order]): [string, Case] => [
      `${name} that was carried out, answered by a 500, and listed only 3 seconds later`,
      async ({ connection, sandbox, app }, user) => {
        connection.ways.push(doneWithError);
        sandbox.habits.listsBehind = 3000;
        await order(user);
        await app().wait(90);
      },
    ]),
  ),
  ...fullDeviceCases,
};
