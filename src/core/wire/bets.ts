export const AppliedCouponStatus = {
  Created: 'CREATED',
  Used: 'USED',
  Expired: 'EXPIRED',
  RestrictionFailed: 'RESTRICTION_FAILED',
  Unknown: 'UNKNOWN',
} as const;
export type AppliedCouponStatus = (typeof AppliedCouponStatus)[keyof typeof AppliedCouponStatus];

export const ApplyStatus = {
  Used: 'USED',
  Expired: 'EXPIRED',
  Applied: 'APPLIED',
  PartialUsed: 'PARTIAL_USED',
  Unknown: 'UNKNOWN',
} as const;
export type ApplyStatus = (typeof ApplyStatus)[keyof typeof ApplyStatus];

export const BasketStatus = {
  Opened: 'OPENED',
  Processing: 'PROCESSING',
  Executed: 'EXECUTED',
} as const;
export type BasketStatus = (typeof BasketStatus)[keyof typeof BasketStatus];

export const BetCreationMethod = {
  Basket: 'BASKET',
  QuickBet: 'QUICK_BET',
} as const;
export type BetCreationMethod = (typeof BetCreationMethod)[keyof typeof BetCreationMethod];

export const BetOutcomeStatus = {
  Na: 'NA',
  Win: 'WIN',
  Lost: 'LOST',
  Return: 'RETURN',
  WinReturn: 'WIN_RETURN',
  LostReturn: 'LOST_RETURN',
} as const;
export type BetOutcomeStatus = (typeof BetOutcomeStatus)[keyof typeof BetOutcomeStatus];

export const BetSaveAny = {
  Never: 'NEVER',
  Partly: 'PARTLY',
  Always: 'ALWAYS',
} as const;
export type BetSaveAny = (typeof BetSaveAny)[keyof typeof BetSaveAny];

export const BetStatus = {
  Current: 'CURRENT',
  Computed: 'COMPUTED',
  Won: 'WON',
  Returned: 'RETURNED',
  Lost: 'LOST',
  Canceled: 'CANCELED',
  Sold: 'SOLD',
  Unknown: 'UNKNOWN',
} as const;
export type BetStatus = (typeof BetStatus)[keyof typeof BetStatus];

export const BetType = {
  Ordinar: 'ORDINAR',
  Express: 'EXPRESS',
  System: 'SYSTEM',
} as const;
export type BetType = (typeof BetType)[keyof typeof BetType];

export const CouponPayoutType = {
  CouponPayout: 'COUPON_PAYOUT',
  WinAmount: 'WIN_AMOUNT',
  Unknown: 'UNKNOWN',
} as const;
export type CouponPayoutType = (typeof CouponPayoutType)[keyof typeof CouponPayoutType];

export const CreateBetStatus = {
  Successful: 'SUCCESSFUL',
  SystemError: 'SYSTEM_ERROR',
  ChangedCoefficient: 'CHANGED_COEFFICIENT',
  EventUndefined: 'EVENT_UNDEFINED',
  Suspended: 'SUSPENDED',
  AmountLowerThanAllowed: 'AMOUNT_LOWER_THAN_ALLOWED',
  ChangedCoefMultiplier: 'CHANGED_COEF_MULTIPLIER',
} as const;
export type CreateBetStatus = (typeof CreateBetStatus)[keyof typeof CreateBetStatus];
