import type { IconName } from '@/ui/icon';

/** The status of a transaction. Withdrawals are pending until they are paid out. */
export const ETransactionStatus = { Pending: 'pending', Deposit: 'deposit', Withdraw: 'withdraw' } as const;
export type ETransactionStatus = (typeof ETransactionStatus)[keyof typeof ETransactionStatus];

export const ETransactionType = {
  Card: 'card',
  Wallet: 'wallet',
  Smartphone: 'smartphone',
  Crypto: 'crypto',
} as const;
export type ETransactionType = (typeof ETransactionType)[keyof typeof ETransactionType];

interface TransactionTypeRecord {
  icon: IconName;
  deposit: string;
  withdraw: string;
}

export const TransactionType: Record<ETransactionType, TransactionTypeRecord> = {
  card: { icon: 'Card', deposit: 'Пополнение банковской картой', withdraw: 'Вывод на банковскую карту' },
  wallet: {
    icon: 'Wallet',
    deposit: 'Пополнение электронным кошельком',
    withdraw: 'Вывод на электронный кошелек',
  },
  smartphone: {
    icon: 'Smartphone',
    deposit: 'Пополнение мобильным телефоном',
    withdraw: 'Вывод на мобильный телефон',
  },
  crypto: { icon: 'Crypto', deposit: 'Пополнение криптовалютой', withdraw: 'Вывод на криптовалюту' },
};
