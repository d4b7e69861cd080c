import { randomUUID } from 'node:crypto';
import type { Account, Money, User } from '../types';
import { type Customer, customer } from './customer';

/**
 * All users with their accounts. Change balances only with `move`, because it also sends the new balance to the app.
 */
export class Customers {
  private readonly watchers = new Map<string, Set<() => void>>();

  constructor(private readonly all: Customer[]) {}

  users(): User[] {
    return this.all.map(({ user }) => user);
  }

  account(id: string): Account | undefined {
    return this.find(id)?.account;
  }

  /**
   * Creates a user with random ids. After a restart of the simulated server, counted ids would be reused, and the
   * tokens of earlier users would open the accounts of new ones.
   */
  add(login: string, password: string, signedUpAt: number): User {
    const added = customer({ id: randomUUID(), accountId: randomUUID(), login, password, signedUpAt });
    this.all.push(added);
    return added.user;
  }

  move(accountId: string, change: Partial<Money>): void {
    const account = this.find(accountId)?.account;
    if (!account) throw new Error(`There is no account ${accountId}.`);
    const { balance, bonus, reserved } = account;
    const next = {
      balance: balance + (change.balance ?? 0),
      bonus: bonus + (change.bonus ?? 0),
      reserved: reserved + (change.reserved ?? 0),
    };
    if (Object.values(next).some((sum) => !Number.isSafeInteger(sum) || sum < 0)) {
      throw new RangeError(`Account ${accountId} can't hold ${JSON.stringify(next)}.`);
    }
    Object.assign(account, next);
    for (const notify of this.watchers.get(accountId) ?? []) notify();
  }

  watch(accountId: string, notify: () => void): () => void {
    const watchers = this.watchers.get(accountId) ?? new Set();
    this.watchers.set(accountId, watchers.add(notify));
    return () => watchers.delete(notify);
  }

  find(accountId: string): Customer | undefined {
    return this.all.find(({ account }) => account.id === accountId);
  }
}
