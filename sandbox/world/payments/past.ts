import type { CalendarName, Deposit, Withdrawal } from '../types';
import type { PaymentsPast } from './cashier';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

type Row = [daysAgo: number, methodId: number, amount: number];

/** A payment method that the server no longer offers. */
const GONE_METHOD = 3917;

const deposits: readonly Row[] = [
  [1.1, 3922, 500_000],
  [3.4, 3922, 1_500_050],
  [6.2, 3941, 250_000],
  [9.7, 4028, 100_000],
  [13.3, 3922, 3_000_000],
  [16.8, 3966, 1_234_567],
  [20.5, 3922, 750_000],
  [24.1, GONE_METHOD, 2_000_000],
  [28.6, 3941, 5_000_000],
];

const withdrawals: readonly Row[] = [
  [2.3, 3931, 2_000_000],
  [8.4, 3941, 400_000],
  [11.9, 4028, 150_000],
  [18.2, 3931, 1_000_000],
  [25.7, GONE_METHOD, 600_000],
];

/**
 * Invents an account's deposits and withdrawals of the last 30 days. The latest withdrawal is still in progress. In
 * `cases`, a deposit is in progress, too. It arrives after ten minutes, which would disturb tests of other scenarios.
 */
export function monthOf(
  { id: accountId, reserved }: { id: string; reserved: number },
  now: number,
  calendar: CalendarName,
): PaymentsPast {
  const transaction = (kind: string, [daysAgo, methodId, amount]: Row, index: number) => ({
    id: `${kind}-${accountId}-${index + 1}`,
    accountId,
    methodId,
    amount,
    createdAt: now - Math.round(daysAgo * DAY),
  });
  const last: Row = [10 / (24 * 60), 3931, reserved];
  const pending = {
    ...transaction('deposit', [5 / (24 * 60), 4028, 330_000], deposits.length),
    ...({ status: 'IN_PROGRESS', takes: 10 * MINUTE } as const),
  };
  return {
    deposits: [
      ...deposits.map(
        (row, index): Deposit => ({ ...transaction('deposit', row, index), status: 'SUCCESS' }),
      ),
      ...(calendar === 'cases' ? [pending] : []),
    ],
    withdrawals: [
      ...withdrawals.map(
        (row, index): Withdrawal => ({
          ...transaction('withdrawal', row, index),
          status: index === 2 ? 'FAILED' : 'SUCCESS',
        }),
      ),
      { ...transaction('withdrawal', last, withdrawals.length), status: 'IN_PROGRESS', takes: HOUR },
    ],
  };
}
