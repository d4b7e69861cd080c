import type { Names } from './names';

export interface Competitor {
  id: number;
  names: Names;
  /** Two colours for the crest. */
  colours: [string, string];
}

export interface User {
  id: string;
  login: string;
  password: string;
  firstName: string;
  lastName: string;
  accountId: string;
  favouriteEventIds: number[];
}

export interface Account {
  id: string;
  userId: string;
  currency: string;
  /** Hundredths of the currency unit. */
  balance: number;
}
