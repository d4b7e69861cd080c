import type { Locale } from './names';

/** What a method needs to know to send money. */
type WithdrawalParameterType = `METHOD_PARAMETER_${
  | 'CARD_NUMBER'
  | 'PHONE_NUMBER'
  | 'ACCOUNT_NUMBER'
  | 'STRING'
  | 'EMAIL'}`;

export interface PaymentGroupRecord {
  id: number;
  name: string;
}

/** In hundredths of the currency. */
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
  /** Per cent. */
  fee: number;
  /** False for coins: they are sent to an address, as many as one likes. */
  require_transaction: boolean;
  /** The account's own currency first. */
  currencyList: PaymentLimits[];
  withdraw_params: { type: WithdrawalParameterType; name: string; displayed_name: string }[];
}

/** How coins are sent. The smallest sum is in the coin itself. */
export interface Coin {
  code: string;
  least: number;
  address: string;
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
  /** "IN_PROGRESS" while the bank is asked, "CANCEL" also once it has expired. */
  status: 'NEW' | 'IN_PROGRESS' | 'SUCCESS' | 'CANCEL';
}

export interface Withdrawal extends Transaction {
  status: 'IN_PROGRESS' | 'SUCCESS' | 'FAILED';
}

/** What is typed for a deposit or a withdrawal. */
export interface PaymentOrder {
  methodId: number;
  amount: number;
}

export interface WithdrawalOrder extends PaymentOrder {
  /** Where the money goes, by the name that the method gives it. */
  parameters: Record<string, string>;
}

/** Takes money in and gives it out, by companies that need their time. */
export interface Cashier {
  groups(locale: Locale): PaymentGroupRecord[];
  methods(of: 'deposits' | 'withdrawals', accountId: string, locale: Locale): PaymentMethodRecord[];
  /** Nothing for methods that take money. */
  coin(methodId: number): Coin | undefined;
  /** The latest first, paid or not; as they stood at a time, or stand now. */
  deposits(accountId: string, seenAt?: number): readonly Deposit[];
  /** The latest first. */
  withdrawals(accountId: string, seenAt?: number): readonly Withdrawal[];
  /** Moves no money yet. Nothing if it can't be made. */
  open(accountId: string, order: PaymentOrder): Deposit | undefined;
  deposit(id: string): Deposit | undefined;
  /** The payer has said yes. Once paid, or over, it stays so. */
  pay(deposit: Deposit): void;
  cancel(deposit: Deposit): void;
  canWithdraw(accountId: string, order: WithdrawalOrder): boolean;
  /** Reserves the money at once. */
  withdraw(accountId: string, order: WithdrawalOrder): Withdrawal;
  /** Gives the money back, unless it has left. */
  fail(withdrawal: Withdrawal): void;
}
