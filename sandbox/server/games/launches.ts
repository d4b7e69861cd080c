import type { Body } from '../body';

/** A game that somebody has opened, with all that it was handed. */
export interface Launch {
  /** Its place under `/partners/`. */
  vendor: string;
  /** Of the page or, where the app's own page loads one, of the vendor's script. */
  address: string;
  /** What the script was called with. */
  settings: Body;
  /** Whose money it is played with. Nothing for guests, and for those who were refused. */
  accountId?: string;
}
