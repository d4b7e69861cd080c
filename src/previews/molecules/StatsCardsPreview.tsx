import { BETS_STATISTICS_EXTRA_KEYS } from '@/bets-history/data/vocabulary';
import { StatsCard } from '@/bets-history/statistics/StatsCard';
import { BetType } from '@/core/wire';
import { Sample, SampleTitle } from '../Sample';

const entries = {
  [BetType.Express]: { amount: 3300, count: 1 },
  [BetType.Ordinar]: { amount: 210_000, count: 4 },
  [BetType.System]: { amount: 0, count: 0 },
  [BETS_STATISTICS_EXTRA_KEYS.TOTAL]: { amount: 213_300, count: 5 },
};

export const StatsCardsPreview = () => (
  <Sample>
    <SampleTitle text="Stats card" />
    <StatsCard betsStatisticsEntries={entries} />
  </Sample>
);
