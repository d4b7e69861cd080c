import type { AppliedCouponStatus, CouponPayoutType } from '@/core/wire';
import {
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

/** The limits of a coupon in one currency, in hundredths. */
export const currencyRestriction = record({
  currency_id: number,
  /** The highest amount that a bet with the coupon can pay. 0 or absent means no limit. */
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

/** A bonus coupon that the user owns. */
export const appliedCoupon = record({
  id: text,
  status: withDefault(oneOf<AppliedCouponStatus>(), '' as AppliedCouponStatus),
  possibleAmount: optional(orNull(number)),
  expiredAt: optional(isoDate),
  coupon,
});
export type AppliedCoupon = TypeOf<typeof appliedCoupon>;
