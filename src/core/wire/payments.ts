export const ApproveStatus = {
  New: 'NEW',
  Positive: 'POSITIVE',
  Negative: 'NEGATIVE',
} as const;
export type ApproveStatus = (typeof ApproveStatus)[keyof typeof ApproveStatus];

export const MethodParameterType = {
  Unknown: 'METHOD_PARAMETER_UNKNOWN',
  String: 'METHOD_PARAMETER_STRING',
  Int32: 'METHOD_PARAMETER_INT32',
  Int64: 'METHOD_PARAMETER_INT64',
  Bool: 'METHOD_PARAMETER_BOOL',
  Double: 'METHOD_PARAMETER_DOUBLE',
  AccountKey: 'METHOD_PARAMETER_ACCOUNT_KEY',
  IpAddress: 'METHOD_PARAMETER_IP_ADDRESS',
  CardNumber: 'METHOD_PARAMETER_CARD_NUMBER',
  AccountNumber: 'METHOD_PARAMETER_ACCOUNT_NUMBER',
  Iban: 'METHOD_PARAMETER_IBAN',
  PhoneNumber: 'METHOD_PARAMETER_PHONE_NUMBER',
  Email: 'METHOD_PARAMETER_EMAIL',
} as const;
export type MethodParameterType = (typeof MethodParameterType)[keyof typeof MethodParameterType];

export const OptionalParameterType = {
  StringParameter: 'STRING_PARAMETER',
  BoolParameter: 'BOOL_PARAMETER',
  Int32Parameter: 'INT32_PARAMETER',
  Uint64Parameter: 'UINT64_PARAMETER',
  Uint32Parameter: 'UINT32_PARAMETER',
  Int64Parameter: 'INT64_PARAMETER',
  DoubleParameter: 'DOUBLE_PARAMETER',
  ImageParameter: 'IMAGE_PARAMETER',
} as const;
export type OptionalParameterType = (typeof OptionalParameterType)[keyof typeof OptionalParameterType];

export const PaymentStatus = {
  New: 'NEW',
  InProgress: 'IN_PROGRESS',
  Success: 'SUCCESS',
  Failed: 'FAILED',
  Cancel: 'CANCEL',
} as const;
export type PaymentStatus = (typeof PaymentStatus)[keyof typeof PaymentStatus];

export const TaxProvider = {
  Unspecified: 'UNSPECIFIED',
  Operator: 'OPERATOR',
  Service: 'SERVICE',
  BoPayments: 'BO_PAYMENTS',
} as const;
export type TaxProvider = (typeof TaxProvider)[keyof typeof TaxProvider];

export const TaxProviderErrorStatus = {
  Unspecified: 'UNSPECIFIED',
  Disabled: 'DISABLED',
  ServiceUnavailable: 'SERVICE_UNAVAILABLE',
  ServiceError: 'SERVICE_ERROR',
} as const;
export type TaxProviderErrorStatus = (typeof TaxProviderErrorStatus)[keyof typeof TaxProviderErrorStatus];

export const TaxReporter = {
  Unspecified: 'UNSPECIFIED',
  Client: 'CLIENT',
  Organization: 'ORGANIZATION',
} as const;
export type TaxReporter = (typeof TaxReporter)[keyof typeof TaxReporter];

export const TaxSource = {
  Unspecified: 'UNSPECIFIED',
  ClientSelf: 'CLIENT_SELF',
  ClientWithdraw: 'CLIENT_WITHDRAW',
  HoldFromOrg: 'HOLD_FROM_ORG',
} as const;
export type TaxSource = (typeof TaxSource)[keyof typeof TaxSource];
