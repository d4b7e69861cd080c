import type { BasketRecord, Bet, BetOrder, BetRefusal, Choice } from './bets';
import type { BetPage, BetPrice, BetQuery, SaleRefusal } from './bets-history';
import type { Locale } from './names';

/** Takes bets, and pays them when their matches are over. */
export interface Bookmaker {
  basket(accountId: string, locale: Locale): BasketRecord;
  /** False if the outcome isn't on offer. What is in the basket already keeps its entry. */
  choose(accountId: string, choice: Choice): boolean;
  /** Takes one entry out of the basket, or all. */
  drop(accountId: string, entryId?: string): void;
  /** Takes all items or none, and tells why not. */
  place(accountId: string, order: BetOrder): BetRefusal | undefined;
  /** The latest first. */
  bets(accountId: string): readonly Bet[];
  /** A part of them, as their owner reads it. */
  history(accountId: string, query: BetQuery, locale: Locale): BetPage;
  /** Settled bets leave the list. */
  forget(accountId: string): void;
  /** Buys a running bet back at a price that was told just now, or tells why not. */
  buyBack(accountId: string, betId: string, price: number): SaleRefusal | undefined;
  /** Gives the stake of a running bet back. */
  cancel(bet: Bet): void;
  /** Tells the prices of all bets that can be sold, then each new one. Gives the way to stop. */
  watchPrices(accountId: string, tell: (price: BetPrice) => void): () => void;
}
