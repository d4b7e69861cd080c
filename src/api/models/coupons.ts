import type { AppliedCouponStatus, CouponPayoutType } from '@/core/wire';
import {
  decisive,
  list,
  moment,
  number,
  numberOrZero,
  oneOf,
  optional,
  or,
  orNull,
  record,
  roundNumber,
  type TypeOf,
  text,
} from '../records';

/** Amounts are in hundredths of the currency. */
export const currencyRestriction = record({
  currency_id: number,
  /** The most that a win with the coupon pays; 0 or absent: no limit. */
  maxPayout: decisive(roundNumber),
});
export type CurrencyRestriction = TypeOf<typeof currencyRestriction>;

export const coupon = record({
  name: or(text, ''),
  description: optional(text),
  amount: numberOrZero,
  payout_type: optional(oneOf<CouponPayoutType>()),
  currency_restrictions: optional(orNull(list(currencyRestriction))),
});
export type Coupon = TypeOf<typeof coupon>;

/** A bonus coupon in the user's hands. */
export const appliedCoupon = record({
  id: text,
  status: or(oneOf<AppliedCouponStatus>(), '' as AppliedCouponStatus),
  possibleAmount: optional(orNull(number)),
  expiredAt: optional(moment),
  coupon,
});
export type AppliedCoupon = TypeOf<typeof appliedCoupon>;
