import type { Locale } from './names';

/** The kind of value that a payment method needs to send money, such as a card number. */
export type WithdrawalParameterType = `METHOD_PARAMETER_${
  | 'CARD_NUMBER'
  | 'PHONE_NUMBER'
  | 'ACCOUNT_NUMBER'
  | 'IBAN'
  | 'STRING'
  | 'EMAIL'}`;

export interface PaymentGroupRecord {
  id: number;
  name: string;
}

/** The smallest and largest payments, in hundredths of the currency. */
export interface PaymentLimits {
  currencyId: number;
  minPayment: number;
  maxPayment: number;
  minWithdraw: number;
  maxWithdraw: number;
}

export interface PaymentMethodRecord {
  id: number;
  name: string;
  providerId: number;
  group_id: number;
  enabled: boolean;
  /** The fee for each payment, in per cent of the amount. */
  fee: number;
  /**
   * True if the user must enter an amount to create a deposit. False for cryptocurrencies: users send any amount to an
   * address.
   */
  require_transaction: boolean;
  /** The smallest and largest payments in each currency. The account's own currency comes first. */
  currencyList: PaymentLimits[];
  withdraw_params: { type: WithdrawalParameterType; name: string; displayed_name: string }[];
}

/**
 * A cryptocurrency. `least` is the smallest amount that users can deposit, such as 0.0002 bitcoins. If all users send their
 * coins to the same address, `memo` says whose they are.
 */
export interface Coin {
  code: string;
  least: number;
  address: string;
  memo?: string;
}

interface Transaction {
  id: string;
  accountId: string;
  methodId: number;
  /** Hundredths of the account's currency. */
  amount: number;
  /** Milliseconds since 1970. */
  createdAt: number;
}

export interface Deposit extends Transaction {
  /** "IN_PROGRESS" means that the bank is checking the payment. "CANCEL" is also used for expired payments. */
  status: 'NEW' | 'IN_PROGRESS' | 'SUCCESS' | 'CANCEL';
  /** What the user must type at a cash terminal to pay. */
  code?: string;
}

export interface Withdrawal extends Transaction {
  status: 'IN_PROGRESS' | 'SUCCESS' | 'FAILED';
  /** Where the money is sent, as the user has entered it. Missing in withdrawals from before the simulation. */
  parameters?: WithdrawalOrder['parameters'];
}

/** What the user has entered for a deposit or withdrawal. */
export interface PaymentOrder {
  methodId: number;
  amount: number;
}

export interface WithdrawalOrder extends PaymentOrder {
  /** Where to send the money, for example a card number. The payment method defines the names of these values. */
  parameters: Record<string, string>;
}

/** The simulated payment system, which handles deposits and withdrawals. */
export interface Cashier {
  groups(locale: Locale): PaymentGroupRecord[];
  methods(of: 'deposits' | 'withdrawals', accountId: string, locale: Locale): PaymentMethodRecord[];
  /** Returns the cryptocurrency of a payment method, or undefined for ordinary money. */
  coin(methodId: number): Coin | undefined;
  /**
   * Returns all deposits of an account, paid or not, latest first. With `seenAt`, returns them as they were at that
   * time.
   */
  deposits(accountId: string, seenAt?: number): readonly Deposit[];
  /** Returns all withdrawals of an account, latest first. With `seenAt`, returns them as they were at that time. */
  withdrawals(accountId: string, seenAt?: number): readonly Withdrawal[];
  /**
   * Creates an unpaid deposit. Returns undefined if this isn't possible, for example because the amount is too small.
   */
  open(accountId: string, order: PaymentOrder): Deposit | undefined;
  deposit(id: string): Deposit | undefined;
  /** Pays the deposit, unless it is paid, cancelled or expired already. */
  pay(deposit: Deposit): void;
  cancel(deposit: Deposit): void;
  canWithdraw(accountId: string, order: WithdrawalOrder): boolean;
  /** Creates a withdrawal and reserves its money at once. */
  withdraw(accountId: string, order: WithdrawalOrder): Withdrawal;
  /** Fails the withdrawal and returns its money, unless it is completed already. */
  fail(withdrawal: Withdrawal): void;
}
