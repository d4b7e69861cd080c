import {
  copied,
  neverResponded,
  normal,
  notMadeWithError,
  refusedAndListed,
  requestLost,
  responseLost,
  responseLostAndReverted,
  reverted,
  slow,
} from './deliveries';
import { fullDeviceCases } from './full-device-cases';
import { CARD } from './kinds';
import { type Case, OTHER_CARD } from './user';

/**
 * Situations in which the app once told the user something wrong about a bet, cash-out or withdrawal, or nothing. For
 * example, it said that a bet wasn't placed, although the server had placed it.
 */
export const cases: Record<string, Case> = {
  'a bet whose copy was refused, with a slow bet slip': async ({ connection, sandbox, app }, user) => {
    connection.nextDeliveries.push(copied);
    connection.secondsByPath['/basket'] = 4.5;
    sandbox.habits.listDelayMs = 2000;
    await user.bet(1001);
    await app().wait(20);
  },
  'a bet with a lost response, when the server’s clock is ahead': async ({ connection, app }, user) => {
    connection.nextDeliveries.push(responseLost);
    connection.dateAheadSeconds = 4.8;
    await user.bet(1001);
    await app().wait(20);
  },
  'a quick bet with a slow response, after another log-in': async (session, user) => {
    session.connection.nextDeliveries.push(slow);
    await user.quickBet(1001);
    await session.app().wait(4);
    await session.logInAgain();
    await session.app().wait(30);
  },
  'a withdrawal with a wrong code, a lost response and a minute offline': async (session, user) => {
    session.connection.nextDeliveries.push(normal, responseLost);
    session.sandbox.habits.listDelayMs = 3000;
    await user.withdrawal(1001, CARD, ['9999', '1234']);
    await session.app().wait(1);
    session.setOnline(false);
    await session.app().wait(75);
    session.setOnline(true);
    await session.app().wait(30);
  },
  'two equal withdrawals to different cards, with a refused copy and a restart between them': async (
    session,
    user,
  ) => {
    session.connection.nextDeliveries.push(copied, normal);
    session.sandbox.habits.listDelayMs = 4000;
    await user.withdrawal(1001, CARD);
    await session.app().wait(10);
    await session.restart();
    await user.withdrawal(1001, OTHER_CARD);
    await session.app().wait(10);
  },
  'a withdrawal while the app still searches for a lost one': async ({ connection, app }, user) => {
    connection.nextDeliveries.push(requestLost);
    await user.withdrawal(1001, CARD);
    await app().wait(5);
    await user.withdrawal(1002, OTHER_CARD);
    await app().wait(70);
  },
  'a withdrawal that is lost before a restart, after another one with an unclear result': async (
    session,
    user,
  ) => {
    session.connection.nextDeliveries.push(requestLost, { ...requestLost, respondsAfter: 10 });
    await user.withdrawal(1001, CARD);
    await session.app().wait(70);
    await user.withdrawal(1002, CARD);
    await session.app().wait(2);
    await session.restart();
    await session.app().wait(90);
  },
  'a cash-out with a slow response, after a restart': async ({ connection, app, restart }, user) => {
    connection.nextDeliveries.push(slow);
    await user.cashOut();
    await app().wait(3);
    await restart();
    app().open('BetsTab');
    await app().wait(30);
  },
  'a cash-out with a slow response, after another log-in': async (session, user) => {
    session.connection.nextDeliveries.push(slow);
    await user.cashOut();
    await session.app().wait(2);
    await session.logInAgain();
    await session.app().wait(30);
  },
  'a cash-out after a restart, while the app still searches for a lost cash-out of the same bet': async (
    session,
    user,
  ) => {
    session.connection.nextDeliveries.push(requestLost, { ...slow, respondsAfter: 8 });
    await user.cashOut();
    await session.app().wait(2);
    await session.restart();
    await user.cashOut();
    await session.app().wait(30);
  },
  'two cash-outs of the same bet, with another log-in between them': async (session, user) => {
    session.connection.nextDeliveries.push(
      { ...requestLost, arrivesAfter: 12 },
      { ...copied, arrivesAfter: 5, copyArrivesAfter: 6, respondsAfter: 7 },
    );
    await user.cashOut();
    await session.app().wait(1);
    await session.logInAgain();
    await user.cashOut();
    await session.app().wait(330);
  },
  'a withdrawal that fails while the app is closed': async (session, user) => {
    session.connection.nextDeliveries.push(responseLostAndReverted);
    await user.withdrawal(1001, CARD);
    await session.app().wait(2);
    await session.restart(120);
    await session.app().wait(220);
  },
  'a withdrawal with a lost response, after an equal one that the bank has returned': async (
    session,
    user,
  ) => {
    session.connection.nextDeliveries.push(reverted, responseLost);
    await user.withdrawal(1001, CARD);
    await session.app().wait(30);
    await user.withdrawal(1001, CARD);
    await session.app().wait(90);
  },
  'a bet with a lost response, after an equal one that was cancelled': async (session, user) => {
    session.connection.nextDeliveries.push(reverted, responseLost);
    await user.bet(1001);
    await session.app().wait(30);
    await user.bet(1001);
    await session.app().wait(90);
  },
  'a withdrawal that is refused, and listed as failed': async ({ connection, app }, user) => {
    connection.nextDeliveries.push(refusedAndListed);
    await user.withdrawal(1001, CARD);
    await app().wait(90);
  },
  'a bet that is cancelled while the app is closed': async (session, user) => {
    session.connection.nextDeliveries.push(responseLostAndReverted);
    await user.bet(1001);
    await session.app().wait(2);
    await session.restart(120);
    await session.app().wait(220);
  },
  'a quick bet without a response': async ({ connection, app }, user) => {
    connection.nextDeliveries.push(neverResponded);
    await user.quickBet(1001);
    await app().wait(90);
  },
  'a bet that a failing server hasn’t placed, with a slow list': async ({ connection, app }, user) => {
    connection.nextDeliveries.push(notMadeWithError);
    connection.secondsByPath['/bets'] = 3;
    await user.bet(1001);
    await app().wait(330);
  },
  'a quick bet that a failing server hasn’t placed, with a slow list': async ({ connection, app }, user) => {
    connection.nextDeliveries.push(notMadeWithError);
    connection.secondsByPath['/bets'] = 3;
    await user.quickBet(1001);
    await app().wait(330);
  },
  'a bet that is refused, and listed as cancelled': async ({ connection, app }, user) => {
    connection.nextDeliveries.push(refusedAndListed);
    await user.bet(1001);
    await app().wait(90);
  },
  ...fullDeviceCases,
};
