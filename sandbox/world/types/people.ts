import type { Names } from './names';

export interface Competitor {
  id: number;
  names: Names;
  /** Two colours for the crest. */
  colours: [string, string];
}

export interface Settings {
  layoutTheme: 'UNKNOWN' | 'DARK' | 'LIGHT';
  balanceHidden: boolean;
  liveInitiallyDisplayed: boolean;
  onboardPassed: boolean;
}

export interface User {
  id: string;
  /** A telephone number: digits alone, the country's code first. */
  login: string;
  password: string;
  /** Whoever has none was there before the world began. */
  signedUpAt?: number;
  /** What a developer reads when choosing. Who signed up by himself has none. */
  tells?: string;
  email?: string;
  firstName?: string;
  secondName?: string;
  middleName?: string;
  passportNumber?: string;
  verification: 'NOT_VERIFIED' | 'PARTLY_VERIFIED' | 'VERIFIED';
  settings: Settings;
  accountId: string;
  favouriteEventIds: number[];
  /** Sees everything, and may not bet. */
  banned?: boolean;
}

/** All in hundredths of the currency unit, as every sum here. */
export interface Money {
  balance: number;
  /** Given by the house: it can be staked, but not taken out. */
  bonus: number;
  /** On its way out. */
  reserved: number;
}

export interface Account extends Readonly<Money> {
  id: string;
  userId: string;
  currencyId: number;
  coupons: readonly CouponRecord[];
}

export interface CouponRecord {
  id: string;
  status: 'CREATED' | 'USED' | 'EXPIRED' | 'RESTRICTION_FAILED' | 'UNKNOWN';
  /** What is left of the amount. */
  possibleAmount?: number;
  /** ISO 8601, UTC. */
  expiredAt: string;
  coupon: {
    name: string;
    description: string;
    /** Whether a win pays the stake, or what the odds add to it. */
    payout_type: 'COUPON_PAYOUT' | 'WIN_AMOUNT';
    amount: number;
    currency_restrictions: { currency_id: number; maxPayout: number }[];
  };
}
