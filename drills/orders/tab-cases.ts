import { normal, slow } from './deliveries';
import { kindEntries, type User } from './kinds';
import type { Tabs } from './tabs';
import { OTHER_CARD } from './user';

type Case = (tabs: Tabs) => Promise<unknown>;
type PlaceOrder = (user: User, card?: string) => Promise<unknown>;

/**
 * Bets, cash-outs and withdrawals, which the tests send from two tabs. Quick bets (by a long press on an odd) are left
 * out, because the tests can place them in only one of the tabs.
 */
const orders = kindEntries
  .filter(([kind]) => kind !== 'quick bet')
  .map(([, { title, place }]): [string, PlaceOrder] => [title, (user, card) => place(user, 1001, card)]);

const closeTabDuring =
  (placeOrder: PlaceOrder): Case =>
  async ({ connection, first, second }) => {
    connection.nextDeliveries.push(slow);
    await placeOrder(first.user);
    await first.wait(2);
    first.close();
    await second.wait(30);
    second.open('BetsTab');
    await second.wait(330);
  };

const replaceTabDuring =
  (placeOrder: PlaceOrder): Case =>
  async ({ connection, first, second, openAnother }) => {
    connection.nextDeliveries.push({ ...slow, respondsAfter: 50 });
    await placeOrder(first.user);
    second.close();
    const third = await openAnother();
    first.close();
    third.open('BetsTab');
    await third.wait(60);
  };

const placeInBothTabs =
  (placeOrder: PlaceOrder, { closesFirst = false } = {}): Case =>
  async ({ connection, first, second }) => {
    connection.nextDeliveries.push({ ...slow, respondsAfter: 50 }, normal);
    await placeOrder(first.user);
    await first.wait(2);
    if (closesFirst) first.close();
    // Use another card, because the server sends a new confirmation code for the same card only after a minute.
    await placeOrder(second.user, OTHER_CARD);
    await second.wait(330);
  };

export const tabCases: Record<string, Case> = {
  'a quick bet whose tab is closed': closeTabDuring((user) => user.quickBet(1001)),
  ...Object.fromEntries(
    orders.flatMap(([name, placeOrder]) => [
      [`${name} whose tab is closed`, closeTabDuring(placeOrder)],
      [`${name} whose tab is closed after a new one was opened`, replaceTabDuring(placeOrder)],
      [
        `${name} whose tab is closed, and of an equal order in the other tab`,
        placeInBothTabs(placeOrder, { closesFirst: true }),
      ],
      [`${name} without a response, and of an equal order in the other tab`, placeInBothTabs(placeOrder)],
    ]),
  ),
};
