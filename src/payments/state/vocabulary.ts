import type { MethodParameterType } from '@/core/wire';

/** How a deposit ended; the return addresses of its payment page tell it by these words. */
export const EPaymentModalTypes = { Success: 'success', Canceled: 'canceled' } as const;
export type EPaymentModalTypes = (typeof EPaymentModalTypes)[keyof typeof EPaymentModalTypes];

/** The key of that word in the query of a return address. */
export const PAYMENT_QUERY_PARAM = 'payment';

/** How far a withdrawal has come. */
export enum EBalanceWithdrawModalWindowType {
  OFF,
  SUCCESS,
  SMS,
  ERROR,
}

export const ETabTypes = {
  Payment: 'payment',
  Withdraw: 'withdraw',
  History: 'history',
  Bonus: 'bonus',
} as const;
export type ETabTypes = (typeof ETabTypes)[keyof typeof ETabTypes];

/** The fields of the withdrawal form that say where the money goes. */
export const PAYMENT_METHODS = {
  CARD: 'card',
  WEB_MONEY: 'webMoney',
  MOBILE_PHONE: 'phone',
  EMAIL: 'email',
  CRYPTOCURRENCY: 'cryptocurrency',
} as const;
export type PaymentMethodField = (typeof PAYMENT_METHODS)[keyof typeof PAYMENT_METHODS];

/** What a method asks for, and the field that holds it. Any other type has none. */
export const METHODS_FOR_MAPPING_FIELDS: { [Type in MethodParameterType]?: PaymentMethodField } = {
  METHOD_PARAMETER_ACCOUNT_NUMBER: PAYMENT_METHODS.WEB_MONEY,
  METHOD_PARAMETER_EMAIL: PAYMENT_METHODS.EMAIL,
  METHOD_PARAMETER_PHONE_NUMBER: PAYMENT_METHODS.MOBILE_PHONE,
  METHOD_PARAMETER_CARD_NUMBER: PAYMENT_METHODS.CARD,
  METHOD_PARAMETER_STRING: PAYMENT_METHODS.CRYPTOCURRENCY,
};

/** What a saved account gives for a parameter. */
export const PARAMS_KEYS_FOR_ACCOUNT_KEY: { [Type in MethodParameterType]?: 'key' } = {
  METHOD_PARAMETER_ACCOUNT_KEY: 'key',
};

/** Two of the codes with which the server refuses. What the user is told stands in `withdrawal-failures.ts`. */
export const EAllWithdrawErrors = {
  SMS_SENDING_ERROR: 'SMS_SENDING_ERROR',
  INCORRECT_VALIDATION_CODE: 'INCORRECT_VALIDATION_CODE',
} as const;

/** What the app itself finds. */
export const EWithdrawalProblem = {
  /** What was typed can't go: the id that it needs hasn't come with the SMS. */
  NoCode: 'NO_CODE',
  /** No answer came, and the money hasn't left. */
  NotMade: 'NOT_MADE',
} as const;

/** Text keys. */
export const ALL_WITHDRAW_ERROR_MESSAGES = {
  [EAllWithdrawErrors.SMS_SENDING_ERROR]: 'unable to send sms',
  [EAllWithdrawErrors.INCORRECT_VALIDATION_CODE]: 'unable to send sms',
} as const;

/**
 * @kept A country's prefix, if any, and 8 to 12 digits, with brackets around the first and dashes or blanks between.
 */
export const REG_PHONE_NUMBER =
  /^(?:(?:8|\+374|\+994|\+995|\+375|\+7|\+380|\+38|\+996|\+998|\+993)[- ]?)?\(?\d{3,5}\)?(?:[- ]?\d){5}(?:[- ]?\d){0,2}$/;
