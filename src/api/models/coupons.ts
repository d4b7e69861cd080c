import type { AppliedCouponStatus, CouponPayoutType } from '@/core/wire';

/** Amounts are in hundredths of the currency. */
export interface CurrencyRestriction {
  currency_id: number;
  /** The most that a win with the coupon pays; 0 or absent: no limit. */
  maxPayout?: number;
}

export interface Coupon {
  name: string;
  description?: string;
  amount: number;
  payout_type?: CouponPayoutType;
  currency_restrictions?: CurrencyRestriction[] | null;
}

/** A bonus coupon in the user's hands. */
export interface AppliedCoupon {
  id: string;
  status: AppliedCouponStatus;
  possibleAmount?: number | null;
  /** ISO 8601. */
  expiredAt?: string;
  coupon: Coupon;
}
