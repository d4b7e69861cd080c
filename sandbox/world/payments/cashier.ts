import { randomInt, randomUUID } from 'node:crypto';
import { Earlier } from '../earlier';
import type { Customers } from '../people/customers';
import type {
  Cashier,
  Coin,
  Deposit,
  Locale,
  PaymentGroupRecord,
  PaymentMethodRecord,
  PaymentOrder,
  Withdrawal,
  WithdrawalOrder,
  WithdrawalParameterType,
} from '../types';
import {
  depositMethods,
  groupRecords,
  limitsOf,
  type Method,
  methodRecord,
  withdrawalMethods,
} from './methods';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
/** An unused payment page expires after this time. */
const PAGE_LIFETIME_MS = 5 * MINUTE;
/** The id of the payment method "phone". Its deposits stay in progress for a while, as if a bank were checking them. */
const SLOW_METHOD = 4028;
const BANK_TAKES = 20 * SECOND;
const WITHDRAWAL_TAKES = MINUTE;
/** Users pay at a cash terminal this long after they have got the code for it. */
const WAY_TO_TERMINAL = MINUTE;
/** Withdrawals to cards with these numbers fail. */
const REFUSING_CARD = /0000$/;

/** Something that happens to a payment at a set time, such as the expiry of its payment page. */
interface Due {
  at: number;
  happen(): void;
}

/** The payments from before the start of the simulation. They are already included in the account's balance. */
export interface PaymentsPast {
  deposits: readonly (Deposit & { takes?: number })[];
  withdrawals: readonly (Withdrawal & { takes?: number })[];
}

const latestFirst = <T extends { createdAt: number }>(all: readonly T[]) =>
  all.toReversed().sort((a, b) => b.createdAt - a.createdAt);

/** These functions are called after a deposit was paid, and after a withdrawal was completed or has failed. */
interface Listeners {
  writeAboutDeposit(deposit: Deposit): void;
  writeAboutWithdrawal(withdrawal: Withdrawal): void;
}

export class SimulatedCashier implements Cashier {
  private readonly allDeposits: Deposit[] = [];
  private readonly allWithdrawals: Withdrawal[] = [];
  private readonly earlier = new Earlier<Deposit | Withdrawal>();
  private due: Due[] = [];

  constructor(
    private readonly customers: Customers,
    private readonly now: () => number,
    private readonly listeners: Listeners,
    past?: PaymentsPast,
  ) {
    for (const { takes = 0, ...deposit } of past?.deposits ?? []) {
      this.allDeposits.push(deposit);
      if (deposit.status === 'IN_PROGRESS') this.later(takes, () => this.credit(deposit));
    }
    for (const { takes, ...withdrawal } of past?.withdrawals ?? []) this.keep(withdrawal, takes);
  }

  groups(locale: Locale): PaymentGroupRecord[] {
    return groupRecords(locale);
  }

  methods(of: 'deposits' | 'withdrawals', accountId: string, locale: Locale): PaymentMethodRecord[] {
    const methods = of === 'deposits' ? depositMethods : withdrawalMethods;
    return methods.map((method) => methodRecord(method, this.account(accountId).currencyId, locale));
  }

  coin(methodId: number): Coin | undefined {
    return findMethod(depositMethods, methodId)?.coin;
  }

  deposits(accountId: string, seenAt?: number): Deposit[] {
    return this.list(this.allDeposits, accountId, seenAt);
  }

  withdrawals(accountId: string, seenAt?: number): Withdrawal[] {
    return this.list(this.allWithdrawals, accountId, seenAt);
  }

  open(accountId: string, { methodId, amount }: PaymentOrder): Deposit | undefined {
    const method = findMethod(depositMethods, methodId);
    const [limits] = method ? limitsOf(method, this.account(accountId).currencyId) : [];
    if (!method || !limits) return undefined;
    const isFine = method.coin || isWithin(amount, limits.minPayment, limits.maxPayment);
    if (!isFine) return undefined;
    const deposit: Deposit = {
      id: randomUUID(),
      accountId,
      methodId,
      amount: method.coin ? 0 : amount,
      createdAt: this.now(),
      status: 'NEW',
      ...(method.hasCode && { code: String(randomInt(1e7, 1e8)) }),
    };
    this.allDeposits.push(deposit);
    if (method.hasCode) this.later(WAY_TO_TERMINAL, () => this.pay(deposit));
    else if (!method.coin) this.later(PAGE_LIFETIME_MS, () => this.cancel(deposit));
    return deposit;
  }

  deposit(id: string): Deposit | undefined {
    return this.allDeposits.find((deposit) => deposit.id === id);
  }

  pay(deposit: Deposit): void {
    if (deposit.status !== 'NEW') return;
    if (deposit.methodId === SLOW_METHOD) {
      this.change(deposit, 'IN_PROGRESS');
      this.later(BANK_TAKES, () => this.credit(deposit));
    } else {
      this.credit(deposit);
    }
  }

  cancel(deposit: Deposit): void {
    if (deposit.status === 'NEW') this.change(deposit, 'CANCEL');
  }

  canWithdraw(accountId: string, order: WithdrawalOrder): boolean {
    return !!this.findTarget(accountId, order);
  }

  withdraw(accountId: string, order: WithdrawalOrder): Withdrawal {
    const target = this.findTarget(accountId, order);
    if (!target) throw new Error('This withdrawal is impossible.');
    const { methodId, amount, parameters } = order;
    const isRefused = target.type === 'METHOD_PARAMETER_CARD_NUMBER' && REFUSING_CARD.test(target.text);
    const withdrawal: Withdrawal = {
      id: randomUUID(),
      accountId,
      methodId,
      amount,
      createdAt: this.now(),
      status: 'IN_PROGRESS',
      parameters,
    };
    this.keep(withdrawal, WITHDRAWAL_TAKES, isRefused);
    this.customers.move(accountId, { balance: -amount, reserved: amount });
    return withdrawal;
  }

  fail(withdrawal: Withdrawal): void {
    this.finish(withdrawal, 'FAILED');
  }

  /**
   * Updates all payments to the current time of the simulation. For example, it cancels deposits that the user hasn't
   * paid within five minutes.
   */
  advance(): void {
    const isDue = ({ at }: Due) => at <= this.now();
    const due = this.due.filter(isDue).sort((a, b) => a.at - b.at);
    this.due = this.due.filter((one) => !isDue(one));
    for (const { happen } of due) happen();
  }

  private list<T extends Deposit | Withdrawal>(
    all: readonly T[],
    accountId: string,
    seenAt = Number.POSITIVE_INFINITY,
  ): T[] {
    const own = all.filter((one) => one.accountId === accountId && one.createdAt <= seenAt);
    return latestFirst(own).map((one) => this.earlier.at(one, seenAt));
  }

  private change<T extends Deposit | Withdrawal>(transaction: T, status: T['status']): void {
    this.earlier.keep(transaction, this.now());
    transaction.status = status;
  }

  /**
   * Returns the card, phone number or account that a withdrawal is paid to, or undefined if the withdrawal isn't
   * possible.
   */
  private findTarget(accountId: string, { methodId, amount, parameters }: WithdrawalOrder) {
    const { balance, currencyId } = this.account(accountId);
    const method = findMethod(withdrawalMethods, methodId);
    if (!method || amount > balance) return undefined;
    const [limits] = limitsOf(method, currencyId);
    const targets = (method.parameters ?? []).map(({ type, name }) => ({
      type,
      text: parameters[name] ?? '',
    }));
    const isFine = targets.every(({ type, text }) => text && !isImpossible(type, text));
    return isFine && limits && isWithin(amount, limits.minWithdraw, limits.maxWithdraw)
      ? targets[0]
      : undefined;
  }

  private credit(deposit: Deposit): void {
    this.change(deposit, 'SUCCESS');
    this.customers.move(deposit.accountId, { balance: deposit.amount });
    this.listeners.writeAboutDeposit(deposit);
  }

  private keep(withdrawal: Withdrawal, takes = 0, isRefused = false): void {
    this.allWithdrawals.push(withdrawal);
    this.later(takes, () => this.finish(withdrawal, isRefused ? 'FAILED' : 'SUCCESS'));
  }

  private finish(withdrawal: Withdrawal, status: 'SUCCESS' | 'FAILED'): void {
    if (withdrawal.status !== 'IN_PROGRESS') return;
    this.change(withdrawal, status);
    const { accountId, amount } = withdrawal;
    // The money that is reserved for withdrawals must not fall below 0, even if a test has already reduced it.
    const reserved = Math.min(amount, this.account(accountId).reserved);
    this.customers.move(accountId, { reserved: -reserved, balance: status === 'FAILED' ? amount : 0 });
    this.listeners.writeAboutWithdrawal(withdrawal);
  }

  private later(wait: number, happen: Due['happen']): void {
    this.due.push({ at: this.now() + wait, happen });
  }

  private account(id: string) {
    const account = this.customers.account(id);
    if (!account) throw new Error(`There is no account ${id}.`);
    return account;
  }
}

const findMethod = (methods: readonly Method[], id: number) =>
  methods.find((method) => method.id === id && !method.disabled);

const CARD_NUMBER = /^\d{16}$/;
/** Matches phone numbers, also with spaces, hyphens and brackets. */
const PHONE_NUMBER = /^\+?(?:[ ()-]*\d){10,15}$/;

const IBAN = /^[A-Z]{2}\d{2}[A-Z\d]{11,30}$/i;

const isImpossible = (type: WithdrawalParameterType, target: string) =>
  (type === 'METHOD_PARAMETER_CARD_NUMBER' && !CARD_NUMBER.test(target)) ||
  (type === 'METHOD_PARAMETER_IBAN' && !IBAN.test(target)) ||
  (type === 'METHOD_PARAMETER_PHONE_NUMBER' && !PHONE_NUMBER.test(target));

/** `most` is 0 if there is no maximum. */
const isWithin = (amount: number, least: number, most: number) =>
  Number.isSafeInteger(amount) && amount >= least && (most === 0 || amount <= most);
