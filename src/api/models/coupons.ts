import type { AppliedCouponStatus, CouponPayoutType } from '@/core/wire';
import {
  asText,
  decisive,
  isoDate,
  list,
  number,
  numberOrZero,
  oneOf,
  optional,
  orNull,
  record,
  roundNumber,
  type TypeOf,
  text,
  withDefault,
} from '../records';

/** Limits how much a bet with a bonus coupon can win. Each currency has its own limit. */
export const currencyRestriction = record({
  currency_id: number,
  /**
   * The largest payout of a bet whose stake is paid by a coupon instead of the user's money, in hundredths of the
   * currency. 0 or absent means no limit.
   */
  maxPayout: decisive(roundNumber),
});
export type CurrencyRestriction = TypeOf<typeof currencyRestriction>;

export const coupon = record({
  name: withDefault(text, ''),
  description: optional(text),
  amount: numberOrZero,
  payout_type: optional(oneOf<CouponPayoutType>()),
  currency_restrictions: optional(orNull(list(currencyRestriction))),
});
export type Coupon = TypeOf<typeof coupon>;

/** A bonus coupon that the user has received, even if it was used or has expired. Coupons pay the stake of a bet. */
export const appliedCoupon = record({
  id: asText,
  status: withDefault(oneOf<AppliedCouponStatus>(), '' as AppliedCouponStatus),
  possibleAmount: optional(orNull(number)),
  expiredAt: optional(isoDate),
  coupon,
});
export type AppliedCoupon = TypeOf<typeof appliedCoupon>;
