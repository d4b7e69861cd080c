import type { MethodParameterType, OptionalParameterType } from '@/core/wire';
import {
  decisive,
  flag,
  moment,
  number,
  oneOf,
  optional,
  or,
  orNull,
  type Reading,
  record,
  roundNumber,
  sum,
  type TypeOf,
  text,
  wholeList,
} from '../records';

export const paymentMethodGroup = record({ id: number, name: or(text, '') });
export type PaymentMethodGroup = TypeOf<typeof paymentMethodGroup>;

/** The limits of a method in one currency, in its hundredths. */
export const paymentMethodCurrency = record({
  minPayment: decisive(roundNumber),
  maxPayment: decisive(roundNumber),
  minWithdraw: decisive(roundNumber),
  maxWithdraw: decisive(roundNumber),
});
export type PaymentMethodCurrency = TypeOf<typeof paymentMethodCurrency>;

export const withdrawParameter = record({
  type: oneOf<MethodParameterType>(),
  /** Its key among the parameters of a withdrawal. */
  name: text,
  displayed_name: optional(text),
});
export type WithdrawParameter = TypeOf<typeof withdrawParameter>;

/** Keeps its place: the user is asked for the first. */
const UNREADABLE_PARAMETER: WithdrawParameter = { type: '' as MethodParameterType, name: '' };

const offeredMethod = record({
  id: number,
  name: or(text, ''),
  providerId: number,
  group_id: number,
  enabled: flag,
  /** In per cent. */
  fee: decisive(number),
  /** The user types an amount; otherwise the payment is made at once and tells where to pay. */
  require_transaction: decisive(flag),
  currencyList: decisive(orNull(wholeList(paymentMethodCurrency))),
  withdraw_params: decisive(orNull(wholeList(or(withdrawParameter, UNREADABLE_PARAMETER)))),
});
export type PaymentMethodItem = TypeOf<typeof offeredMethod>;

const namedMethod = record({ id: number, name: or(text, '') });

/**
 * One whose terms can't be read isn't offered, as its limits and its fee would be others. It still gives payments of
 * former days their name.
 */
export const paymentMethodItem: Reading<PaymentMethodItem> = (value) => {
  const method = offeredMethod(value);
  if (method) return method;
  const named = namedMethod(value);
  return named && { id: named.id, name: named.name, providerId: 0, group_id: 0, enabled: false };
};

/** Where the user has taken money before. */
export const paymentAccount = record({ key: text });
export type PaymentAccount = TypeOf<typeof paymentAccount>;

/** Money that has moved is listed, whatever of it can't be read. */
export const paymentTransaction = record({
  /** In hundredths of the currency. */
  amount: sum,
  methodId: optional(number),
  createdAt: or(moment, ''),
});
export type PaymentTransaction = TypeOf<typeof paymentTransaction>;

interface NewTransaction {
  /** In hundredths of the currency, a whole number. */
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
  /** By the names of the method's `withdraw_params`. */
  parameters: Record<string, string>;
}

/** Goes on to the payment page as it came. */
export interface PaymentParameter {
  name?: string;
  value?: unknown;
  parameter_type?: OptionalParameterType;
}
const paymentParameter = record({}) as Reading<PaymentParameter>;

/** How a payment goes on: on a page to open, on one that a form is posted to, or by what the parameters tell. */
export const webPayment = record({
  redirectUrl: optional(orNull(text)),
  postUrl: optional(orNull(text)),
  parameters: optional(orNull(wholeList(paymentParameter))),
  payment: optional(orNull(record({ createdAt: optional(moment) }))),
});
export type WebPayment = TypeOf<typeof webPayment>;
