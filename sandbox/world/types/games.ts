import type { Bet, BetRefusal, GameVendor } from './bets';

export interface GameOrder {
  /** The same one again is the same bet. */
  id: string;
  vendor: GameVendor;
  /** Hundredths of the account's currency. */
  stake: number;
  /** The highest of 20 numbers that wins, for a draw. A bet without it is one on a flight. */
  choice?: number;
}

export type GameRefusal = Extract<
  BetRefusal,
  'CLIENT_BETS_BLOCK' | 'BETS_AMOUNT_LESS_THAN_ALLOWED' | 'BETS_INSUFFICIENT_BALANCE'
>;

/** One bet on a game, as it stands now. */
export interface Round {
  bet: Readonly<Bet>;
  /** Those that the bet is paid at; of a lost flight where it broke off. */
  odds: number;
  /** In a draw. */
  number?: number;
}

/**
 * The games of other companies, played with an account's money. A draw is decided at once. In a flight the odds climb
 * until the player takes them, or until it breaks off.
 */
export interface Games {
  /** Takes the stake, or tells why not. */
  play(accountId: string, order: GameOrder): Round | GameRefusal;
  round(accountId: string, id: string): Round | undefined;
  /** The latest flight that isn't over. */
  flight(accountId: string, vendor: GameVendor): Round | undefined;
  /** Pays a flight at the odds of now. What is over stays as it is. */
  take(accountId: string, id: string): Round | undefined;
  /** A test's hand: the next round pays odds up to this. 0 loses in any case. */
  setNext(odds: number): void;
}
