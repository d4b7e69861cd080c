import type { Bet, BetRefusal, GameVendor } from './bets';

export interface GameOrder {
  /** The bet's id, chosen by the game page. A repeated request with the same id doesn't create a second bet. */
  id: string;
  vendor: GameVendor;
  /** Hundredths of the account's currency. */
  stake: number;
  /**
   * For a bet in the lottery: the user wins if the drawn number is at most this number. Undefined for a bet on the
   * crash game.
   */
  choice?: number;
}

export type GameRefusal = Extract<
  BetRefusal,
  'CLIENT_BETS_BLOCK' | 'BETS_AMOUNT_LESS_THAN_ALLOWED' | 'BETS_INSUFFICIENT_BALANCE'
>;

/** A user's bet on a game such as the crash game. Each bet has its own round. */
export interface Round {
  bet: Readonly<Bet>;
  /** The odds at which the bet is paid. For a lost round of the crash game, the odds at which it ended. */
  odds: number;
  /** The number that was drawn. Undefined for the crash game. */
  number?: number;
}

/**
 * Games that users play with their account's money. In the lottery, which draws a number, the result is known at once.
 * In a crash game, the odds rise until the player cashes out or the round ends.
 */
export interface Games {
  /** Takes the stake and starts a round. Returns the reason if this isn't possible. */
  play(accountId: string, order: GameOrder): Round | GameRefusal;
  round(accountId: string, id: string): Round | undefined;
  /** Returns the latest round of the crash game that is still running. */
  flight(accountId: string, vendor: GameVendor): Round | undefined;
  /** Cashes out a bet on the crash game at the current odds, unless its round has ended. */
  take(accountId: string, id: string): Round | undefined;
  /**
   * For tests: sets the highest odds at which the next bet on a game, such as the crash game, can win. With 0, this bet
   * loses.
   */
  setNext(odds: number): void;
}
