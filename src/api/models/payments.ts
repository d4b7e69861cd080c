import type { MethodParameterType, OptionalParameterType } from '@/core/wire';
import {
  amountOrZero,
  completeList,
  decisive,
  flag,
  isoDate,
  number,
  oneOf,
  optional,
  orNull,
  type Reading,
  record,
  roundNumber,
  type TypeOf,
  text,
  withDefault,
} from '../records';

export const paymentMethodGroup = record({ id: number, name: withDefault(text, '') });
export type PaymentMethodGroup = TypeOf<typeof paymentMethodGroup>;

/** The limits of a payment method for one currency, in hundredths of it. */
export const paymentMethodCurrency = record({
  minPayment: decisive(roundNumber),
  maxPayment: decisive(roundNumber),
  minWithdraw: decisive(roundNumber),
  maxWithdraw: decisive(roundNumber),
});
export type PaymentMethodCurrency = TypeOf<typeof paymentMethodCurrency>;

export const withdrawParameter = record({
  type: oneOf<MethodParameterType>(),
  /** The key under which a withdrawal request contains the value, for example a card number. */
  name: text,
  displayed_name: optional(text),
});
export type WithdrawParameter = TypeOf<typeof withdrawParameter>;

/**
 * Takes the place of an unreadable parameter of a withdrawal. The app asks the user only for the first parameter, and
 * would otherwise ask for the wrong one.
 */
const UNREADABLE_PARAMETER: WithdrawParameter = { type: '' as MethodParameterType, name: '' };

const offeredMethod = record({
  id: number,
  name: withDefault(text, ''),
  providerId: number,
  group_id: number,
  enabled: flag,
  /** The fee in per cent. */
  fee: decisive(number),
  /**
   * True if the user enters an amount. Otherwise the app creates the payment at once, and the response says where to
   * pay.
   */
  require_transaction: decisive(flag),
  currencyList: decisive(orNull(completeList(paymentMethodCurrency))),
  withdraw_params: decisive(orNull(completeList(withDefault(withdrawParameter, UNREADABLE_PARAMETER)))),
});
export type PaymentMethodItem = TypeOf<typeof offeredMethod>;

const namedMethod = record({ id: number, name: withDefault(text, '') });

/**
 * Disables a method with unreadable terms, because its limits or its fee would be wrong. Older payments can still show
 * the name of the method.
 */
export const paymentMethodItem: Reading<PaymentMethodItem> = (value) => {
  const method = offeredMethod(value);
  if (method) return method;
  const named = namedMethod(value);
  return named && { id: named.id, name: named.name, providerId: 0, group_id: 0, enabled: false };
};

/** A card or wallet to which the user has withdrawn money before. */
export const paymentAccount = record({ key: text });
export type PaymentAccount = TypeOf<typeof paymentAccount>;

/** A deposit or withdrawal. It is listed even if parts of it can't be read. */
export const paymentTransaction = record({
  /** In hundredths of the currency. */
  amount: amountOrZero,
  methodId: optional(number),
  createdAt: withDefault(isoDate, ''),
});
export type PaymentTransaction = TypeOf<typeof paymentTransaction>;

interface NewTransaction {
  /** In hundredths of the currency, as a whole number. */
  amount: number;
  accountId: string;
  providerId: number;
  methodId: number;
  currencyId?: number;
}

export interface NewWebPayment extends NewTransaction {
  successRedirectUrl: string;
  failRedirectUrl: string;
}

export interface NewWithdrawal extends NewTransaction {
  /** What the user has entered, such as a card number, by the names in the method's `withdraw_params`. */
  parameters: Record<string, string>;
}

/** A value that the app passes unchanged to the payment page. */
export interface PaymentParameter {
  name?: string;
  value?: unknown;
  parameter_type?: OptionalParameterType;
}
const paymentParameter = record({}) as Reading<PaymentParameter>;

/**
 * Says how the user pays: on a page to open (`redirectUrl`), on a page that receives a form (`postUrl`), or as the
 * parameters describe.
 */
export const webPayment = record({
  redirectUrl: optional(orNull(text)),
  postUrl: optional(orNull(text)),
  parameters: optional(orNull(completeList(paymentParameter))),
  payment: optional(orNull(record({ createdAt: optional(isoDate) }))),
});
export type WebPayment = TypeOf<typeof webPayment>;
