import { CARD, type Case, type User } from './deeds';
import { fine, lost, neverThere, slow } from './ways';

export const deeds: Record<string, (user: User) => Promise<unknown>> = {
  'a bet': (user) => user.bet(1001),
  'a quick bet': (user) => user.quickBet(1001),
  'a sale': (user) => user.sale(),
  'a withdrawal': (user) => user.withdrawal(1001, CARD),
};

/** Nothing can be noted of how the order ends, nor that the user knows it. */
const fillDuring =
  (order: (user: User) => Promise<unknown>): Case =>
  async (session, user) => {
    const { app, connection, fillDevice, restart } = session;
    connection.ways.push(slow);
    await order(user);
    await app().wait(2);
    fillDevice();
    await app().wait(30);
    for (const _ of [1, 2]) {
      await restart();
      app().open('BetsTab');
      await app().wait(30);
    }
  };

export const fullDeviceCases: Record<string, Case> = {
  ...Object.fromEntries(
    Object.entries(deeds).map(([name, order]) => [
      `${name} during which the device fills up`,
      fillDuring(order),
    ]),
  ),
  'orders without an answer on a full device': async (
    { app, connection, fillDevice, restart, rest },
    user,
  ) => {
    fillDevice();
    for (const order of Object.values(deeds)) {
      connection.ways.push(lost);
      rest();
      await order(user);
      await app().wait(20);
    }
    await restart();
    app().open('BetsTab');
    await app().wait(20);
  },
  'a bet that is lost on a full device, after an equal one': async (
    { app, connection, fillDevice },
    user,
  ) => {
    fillDevice();
    connection.ways.push(fine, neverThere);
    await user.bet(1001);
    await app().wait(10);
    await user.bet(1001);
    await app().wait(330);
  },
  'a withdrawal that is lost on a full device, after an equal one': async (session, user) => {
    const { app, connection, fillDevice } = session;
    fillDevice();
    connection.ways.push(fine, neverThere);
    await user.withdrawal(1001, CARD);
    await app().wait(10);
    await user.withdrawal(1001, CARD);
    await app().wait(330);
  },
};
