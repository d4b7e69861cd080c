import type { Bet } from '../types';

/** Of the first bet that is taken. Those from before the world began have lower ones. */
export const FIRST_NUMBER = 100_000_001;

/** A bet that nobody has written down yet. */
export type Unnumbered = Omit<Bet, 'id' | 'number'>;

/** What one user had bet before the world began. */
export interface Past {
  accountId: string;
  running: readonly Bet[];
  /** Takes a while, so it waits until somebody looks. */
  settled(): Bet[];
}

/** All bets of everybody. */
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

  /** The latest first. */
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
