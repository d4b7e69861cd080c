import { CARD, OTHER_CARD, type User } from './deeds';
import type { Tabs } from './tabs';
import { fine, slow } from './ways';

type Case = (tabs: Tabs) => Promise<unknown>;
type Deed = (user: User, card?: string) => Promise<unknown>;

/** For the same withdrawal to the same card the server sends another code only after a minute. */
const deeds: Record<string, Deed> = {
  'a withdrawal': (user, card = CARD) => user.withdrawal(1001, card),
  'a bet': (user) => user.bet(1001),
  'a sale': (user) => user.sale(),
};

const closeDuring =
  (order: Deed): Case =>
  async ({ connection, first, second }) => {
    connection.ways.push(slow);
    await order(first.user);
    await first.wait(2);
    first.close();
    await second.wait(30);
    second.open('BetsTab');
    await second.wait(330);
  };

const openDuring =
  (order: Deed): Case =>
  async ({ connection, first, second, openAnother }) => {
    connection.ways.push({ ...slow, heard: 50 });
    await order(first.user);
    second.close();
    const third = await openAnother();
    first.close();
    third.open('BetsTab');
    await third.wait(60);
  };

const orderInBoth =
  (order: Deed, { closesFirst = false } = {}): Case =>
  async ({ connection, first, second }) => {
    connection.ways.push({ ...slow, heard: 50 }, fine);
    await order(first.user);
    await first.wait(2);
    if (closesFirst) first.close();
    await order(second.user, OTHER_CARD);
    await second.wait(330);
  };

export const tabCases: Record<string, Case> = {
  'a quick bet whose tab is closed': closeDuring((user) => user.quickBet(1001)),
  ...Object.fromEntries(
    Object.entries(deeds).flatMap(([name, order]) => [
      [`${name} whose tab is closed`, closeDuring(order)],
      [`${name} whose tab is closed, once another one was opened`, openDuring(order)],
      [`${name} whose tab is closed, and the same again`, orderInBoth(order, { closesFirst: true })],
      [`${name} that is still waited for, and the same again`, orderInBoth(order)],
    ]),
  ),
};
