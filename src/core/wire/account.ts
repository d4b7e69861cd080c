export const CaptchaProviderType = {
  Google: 'GOOGLE',
  Huawei: 'HUAWEI',
  Yandex: 'YANDEX',
  Custom: 'CUSTOM',
} as const;
export type CaptchaProviderType = (typeof CaptchaProviderType)[keyof typeof CaptchaProviderType];

export const ClientGroupsEnum = {
  Unrecognized: 'UNRECOGNIZED',
  Client: 'CLIENT',
  Operator: 'OPERATOR',
} as const;
export type ClientGroupsEnum = (typeof ClientGroupsEnum)[keyof typeof ClientGroupsEnum];

export const ClientStatusEnum = {
  Unrecognized: 'UNRECOGNIZED',
  New: 'NEW',
  Active: 'ACTIVE',
  Blocked: 'BLOCKED',
  ForcedDeleted: 'FORCED_DELETED',
} as const;
export type ClientStatusEnum = (typeof ClientStatusEnum)[keyof typeof ClientStatusEnum];

export const ClientVerificationStatusEnum = {
  NotVerified: 'NOT_VERIFIED',
  PartlyVerified: 'PARTLY_VERIFIED',
  Verified: 'VERIFIED',
} as const;
export type ClientVerificationStatusEnum =
  (typeof ClientVerificationStatusEnum)[keyof typeof ClientVerificationStatusEnum];

export const LayoutTheme = {
  Unknown: 'UNKNOWN',
  Dark: 'DARK',
  Light: 'LIGHT',
} as const;
export type LayoutTheme = (typeof LayoutTheme)[keyof typeof LayoutTheme];

export const QuickAmountsType = {
  FixedAmounts: 'FIXED_AMOUNTS',
  BalancePercents: 'BALANCE_PERCENTS',
} as const;
export type QuickAmountsType = (typeof QuickAmountsType)[keyof typeof QuickAmountsType];

export const VerificationProvider = {
  SmsCode: 'SMS_CODE',
} as const;
export type VerificationProvider = (typeof VerificationProvider)[keyof typeof VerificationProvider];

export const VerificationType = {
  Withdrawal: 'WITHDRAWAL',
} as const;
export type VerificationType = (typeof VerificationType)[keyof typeof VerificationType];

export const TagRelated = {
  Client: 'CLIENT',
  PaymentMethod: 'PAYMENT_METHOD',
  WithdrawalMethod: 'WITHDRAWAL_METHOD',
  Unknown: 'UNKNOWN',
} as const;
export type TagRelated = (typeof TagRelated)[keyof typeof TagRelated];
