import {
  copied,
  madeAfterUnavailable,
  madeWithError,
  neverResponded,
  normal,
  requestLost,
  responseLost,
} from './deliveries';
import { kindEntries, type User } from './kinds';
import type { Session } from './session';
import type { Case } from './user';

/** Places a bet, a cash-out or a withdrawal. Without `sum`, each call uses the same amount. */
type Place = (sum?: number) => Promise<unknown>;

/**
 * The app deletes its stored data about a bet, cash-out or withdrawal when the user has known the result for this long.
 */
const DEVICE_FORGETS_AFTER_SECONDS = 610;

/**
 * Situations in which the app can't easily find out whether the server has accepted a bet, cash-out or withdrawal. For
 * example, the server's response gets lost.
 */
const situations: Record<string, (session: Session, place: Place) => Promise<unknown>> = {
  'that was made in spite of a 500, and listed 3 seconds later': async (session, place) => {
    session.connection.nextDeliveries.push(madeWithError);
    session.sandbox.habits.listDelayMs = 3000;
    await place();
    await session.app().wait(90);
  },
  'that was made 50 seconds after the 503 of a gateway': async ({ connection, app }, place) => {
    connection.nextDeliveries.push(madeAfterUnavailable);
    await place();
    await app().wait(130);
  },
  'with a lost response, when a busy server asks the app to wait before it reads lists again': async (
    { connection, sandbox, app },
    place,
  ) => {
    const { handleRequest } = sandbox;
    const paths = kindEntries.map(([, { path }]) => path);
    let busyUntil = 0;
    sandbox.handleRequest = async (request) => {
      const isAboutOrders = paths.includes(new URL(request.url).pathname);
      if (isAboutOrders && request.method === 'POST') busyUntil = Date.now() + 5000;
      else if (isAboutOrders && Date.now() < busyUntil)
        return new Response('{}', { status: 503, headers: { 'retry-after': '60' } });
      return handleRequest(request);
    };
    connection.nextDeliveries.push(responseLost);
    await place();
    await app().wait(30);
  },
  'that the browser sends twice': async ({ connection, app }, place) => {
    connection.nextDeliveries.push(copied);
    await place();
    await app().wait(90);
  },
  'that was reported as unclear, then as made, and is repeated': async (session, place) => {
    session.connection.nextDeliveries.push({ ...responseLost, arrivesAfter: 75 }, normal);
    await place();
    await session.app().wait(130);
    session.openQuietScreen();
    await place();
    await session.app().wait(30);
  },
  'that is repeated after a restart': async (session, place) => {
    session.connection.nextDeliveries.push(neverResponded, normal);
    session.sandbox.habits.listDelayMs = 4000;
    await place();
    await session.app().wait(2);
    await session.restart();
    await place();
    await session.app().wait(330);
  },
  'with a lost response, after one with another sum': async ({ connection, app }, place) => {
    connection.nextDeliveries.push(normal, responseLost);
    await place(1002);
    // Wait, because the server sends a new confirmation code for a withdrawal only after a minute.
    await app().wait(65);
    await place();
    await app().wait(90);
  },
  'that was made without a response, when the app restarts': async (session, place) => {
    session.connection.nextDeliveries.push(neverResponded);
    await place();
    await session.app().wait(2);
    await session.restart();
    session.app().open('BetsTab');
    await session.app().wait(30);
  },
  'whose request is lost, after an equal one that the device has forgotten': async (session, place) => {
    session.connection.nextDeliveries.push(normal, requestLost);
    await place();
    await session.app().wait(10);
    await session.restart(DEVICE_FORGETS_AFTER_SECONDS);
    await place();
    await session.app().wait(330);
  },
};

export const casesOfEachKind: Record<string, Case> = Object.fromEntries(
  Object.entries(situations).flatMap(([situation, run]) =>
    kindEntries.map(([, { title, place }]) => [
      `${title} ${situation}`,
      (session: Session, user: User) => run(session, (sum = 1001) => place(user, sum)),
    ]),
  ),
);
