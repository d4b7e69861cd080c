import type { BasketRecord, Bet, BetOrder, BetRefusal, Choice } from './bets';
import type { BetPage, BetPrice, BetQuery, SaleRefusal } from './bets-history';
import type { Locale } from './names';

/** Takes bets, and pays them when their matches are over. */
export interface Bookmaker {
  basket(accountId: string, locale: Locale): BasketRecord;
  /** Adds an outcome to the bet slip, unless it is there already. Returns false if the outcome isn't on offer. */
  choose(accountId: string, choice: Choice): boolean;
  /** Removes one outcome from the bet slip, or all outcomes. */
  drop(accountId: string, entryId?: string): void;
  /** Places all bets of a request. If one is refused, none is placed, and the reason is returned. */
  placeBet(accountId: string, order: BetOrder): BetRefusal | undefined;
  /** Returns all bets of an account, latest first. */
  bets(accountId: string): readonly Bet[];
  history(accountId: string, query: BetQuery, locale: Locale): BetPage;
  /** Removes settled bets from the history. */
  forget(accountId: string): void;
  /** Pays a running bet out early at a recent cash-out price. Returns the reason if this isn't possible. */
  buyBack(accountId: string, betId: string, price: number): SaleRefusal | undefined;
  /** Cancels a running bet and returns its stake. */
  cancel(bet: Bet): void;
  /**
   * Calls `notify` with the cash-out price of each bet that has one, then with each new price. Returns a function that
   * ends the subscription.
   */
  watchPrices(accountId: string, notify: (price: BetPrice) => void): () => void;
}
