import type { CurrencyRecord, SystemCurrencyRecord } from '../types';

const rows: [code: string, symbol: string, smallestBet: number, largestPayout: number][] = [
  ['KZT', '₸', 50, 50_000_000],
  ['USD', '$', 0.1, 100_000],
  ['EUR', '€', 0.1, 100_000],
  ['RUB', '₽', 10, 10_000_000],
  ['UZS', 'soʻm', 1_000, 1_000_000_000],
  ['CNY', '¥', 1, 700_000],
];

export const currencies: CurrencyRecord[] = rows.map(([code, symbol], index) => ({
  id: index + 1,
  code,
  symbol,
}));

export function currencyIdOf(code: string): number {
  return rows.findIndex(([own]) => own === code) + 1;
}

export const systemCurrencies: SystemCurrencyRecord[] = currencies.map((currency, index) => {
  const [, , smallestBet = 0, largestPayout = 0] = rows[index] ?? [];
  return { currency, min_bet: smallestBet * 100, max_payout: largestPayout * 100 };
});
