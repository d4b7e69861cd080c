import type { Names } from './names';

export interface Competitor {
  id: number;
  names: Names;
  /** The two colours of the team's crest. */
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
  /** A telephone number in digits only, starting with the country code. */
  login: string;
  password: string;
  /** Undefined for users who had signed up before the simulation started. */
  signedUpAt?: number;
  /** A description that `npm start` prints for developers. Users who signed up in the app have none. */
  description?: string;
  email?: string;
  firstName?: string;
  secondName?: string;
  middleName?: string;
  passportNumber?: string;
  verification: 'NOT_VERIFIED' | 'PARTLY_VERIFIED' | 'VERIFIED';
  settings: Settings;
  accountId: string;
  favouriteEventIds: number[];
  /** True if the user can see everything but may not bet. */
  banned?: boolean;
}

/** The money in an account, in hundredths of its currency. */
export interface Money {
  balance: number;
  /** Money given by the bookmaker. It can be staked, but not withdrawn. */
  bonus: number;
  /** Money of withdrawals that aren't completed yet. */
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
  /** The part of the coupon's amount that is still unused. */
  possibleAmount?: number;
  /** When the coupon expires, in UTC, such as 2026-05-16T12:00:00.000Z. */
  expiredAt: string;
  coupon: {
    name: string;
    description: string;
    /**
     * What a winning bet pays if its stake was paid with this coupon: an amount equal to the stake ("COUPON_PAYOUT"),
     * or the win without the stake ("WIN_AMOUNT").
     */
    payout_type: 'COUPON_PAYOUT' | 'WIN_AMOUNT';
    amount: number;
    currency_restrictions: { currency_id: number; maxPayout: number }[];
  };
}
