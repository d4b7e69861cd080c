import type { MethodParameterType, OptionalParameterType } from '@/core/wire';

export interface PaymentMethodGroup {
  id: number;
  name: string;
}

/** The limits of a method in one currency, in its hundredths. */
export interface PaymentMethodCurrency {
  minPayment?: number;
  maxPayment?: number;
  minWithdraw?: number;
  maxWithdraw?: number;
}

export interface WithdrawParameter {
  type: MethodParameterType;
  /** Its key among the parameters of a withdrawal. */
  name: string;
  displayed_name?: string;
}

export interface PaymentMethodItem {
  id: number;
  name: string;
  providerId: number;
  group_id: number;
  enabled: boolean;
  /** In per cent. */
  fee?: number;
  /** The user types an amount; otherwise the payment is made at once and tells where to pay. */
  require_transaction?: boolean;
  currencyList?: PaymentMethodCurrency[] | null;
  withdraw_params?: WithdrawParameter[] | null;
}

/** Where the user has taken money before. */
export interface PaymentAccount {
  key: string;
}

export interface PaymentTransaction {
  /** In hundredths of the currency. */
  amount: number;
  methodId: number;
  /** ISO 8601. */
  createdAt: string;
}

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

export interface PaymentParameter {
  name: string;
  value: string | number;
  parameter_type?: OptionalParameterType;
}

/** How a payment goes on: on a page to open, on one that a form is posted to, or by what the parameters tell. */
export interface WebPayment {
  redirectUrl?: string | null;
  postUrl?: string | null;
  parameters?: PaymentParameter[] | null;
  payment?: { createdAt?: string } | null;
}
