import { StatsCard } from '@/bets-history/statistics/StatsCard';
import { Sample } from '../Sample';

const entries = {
  total: { amount: 123_456, count: 4 },
  ORDINAR: { amount: 100_000, count: 3 },
  EXPRESS: { amount: 23_456, count: 1 },
};

export const StatsPreview = () => (
  <Sample>
    <StatsCard betsStatisticsEntries={entries} />
  </Sample>
);
