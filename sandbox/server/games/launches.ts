import type { Body } from '../body';

/** A game that was opened, and everything the app passed to it. */
export interface Launch {
  /** The company that makes the game, by its name in URLs, such as "turbo-games". */
  vendor: string;
  /** The address of the game's page, or of the game's script if the app's own page loads one. */
  address: string;
  /** What the app passed to the game's script, such as the language. */
  settings: Body;
  /**
   * The account that pays for bets in the game. Undefined for guests, and if the server refused to start the game, for
   * example because of an expired token.
   */
  accountId?: string;
}
