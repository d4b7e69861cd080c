import type { BetsStatisticsItem } from '@/api/models/bets';
import type { ItemList } from '@/api/models/lists';
import { BETS_STATISTICS_EXTRA_KEYS } from './vocabulary';

/** The number and the total stake (in hundredths) of the user's running bets of one type, or of all types. */
export interface StatisticsEntry {
  amount: number;
  count: number;
  key: string;
}

const { TOTAL } = BETS_STATISTICS_EXTRA_KEYS;

/**
 * Returns the number of running bets and the sum of their stakes: for each type of bet, such as accumulators, and for
 * all types together.
 */
export const adjustBetsStatisticsList = (
  { items }: ItemList<BetsStatisticsItem>,
  currency?: { symbol?: string },
) => {
  const sum = (field: 'amount' | 'count') => items.reduce((total, item) => total + item[field], 0);
  const rows: StatisticsEntry[] = [
    { amount: sum('amount'), count: sum('count'), key: TOTAL },
    ...items.map(({ amount, count, betType }) => ({ amount, count, key: betType })),
  ];
  const betsStatisticsEntries: Partial<Record<string, StatisticsEntry>> = Object.fromEntries(
    rows.map((row) => [row.key, row]),
  );
  return { currencyIcon: currency?.symbol ?? '', betsStatisticsEntries };
};
