import type { Bet } from '../types';

/** The number of the first bet that is placed after the start of the simulation. Earlier bets have lower numbers. */
export const FIRST_NUMBER = 100_000_001;

export type NewBet = Omit<Bet, 'id' | 'number'>;

/** The bets that a user had placed before the simulation started. */
export interface Past {
  accountId: string;
  running: readonly Bet[];
  /**
   * Creates the user's earlier bets that are already won or lost. This takes a while, so it is only done when a client
   * requests them.
   */
  settled(): Bet[];
}

/** The bets of all users. */
export class BetBook {
  readonly running = new Set<Bet>();
  private bets: Bet[] = [];

  constructor(private past?: Past) {
    for (const bet of past?.running ?? []) this.add(bet);
  }

  add(bet: Bet): void {
    this.bets.push(bet);
    this.running.add(bet);
  }

  /** Returns the account's bets, latest first. */
  of(accountId: string): Bet[] {
    if (this.past?.accountId === accountId) {
      this.bets.push(...this.past.settled());
      this.past = undefined;
    }
    return this.bets
      .filter((bet) => bet.accountId === accountId)
      .sort((a, b) => b.placedAt - a.placedAt || b.number - a.number);
  }

  forget(accountId: string): void {
    if (this.past?.accountId === accountId) this.past = undefined;
    this.bets = this.bets.filter((bet) => bet.accountId !== accountId || this.running.has(bet));
  }
}
