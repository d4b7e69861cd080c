import { CARD, type User } from './deeds';
import type { Tabs } from './tabs';
import { slow } from './ways';

type Case = (tabs: Tabs) => Promise<unknown>;

const deeds: Record<string, (user: User) => Promise<unknown>> = {
  'a withdrawal': (user) => user.withdrawal(1001, CARD),
  'a bet': (user) => user.bet(1001),
  'a quick bet': (user) => user.quickBet(1001),
  'a sale': (user) => user.sale(),
};

export const tabCases: Record<string, Case> = Object.fromEntries(
  Object.entries(deeds).map(([name, order]): [string, Case] => [
    `${name} whose tab is closed`,
    async ({ connection, first, second }) => {
      connection.ways.push(slow);
      await order(first.user);
      await first.wait(2);
      first.close();
      await second.wait(30);
      second.open('BetsTab');
      await second.wait(330);
    },
  ]),
);
