import type { StatisticItem } from '@/api/models/events';
import {
  EEventStatisticsCodes,
  LEFT_BLOCK_STATISTICS,
  RIGHT_BLOCK_STATISTICS,
} from '@/sports-data/statistics/codes';

const { CurrentTime, RemainingTime, AddTime, MatchPhases } = EEventStatisticsCodes;

type Statistics = readonly StatisticItem[];

const pick = (statistics: Statistics, codes: readonly string[]) =>
  statistics.filter(({ code }) => codes.includes(code));

/**
 * Returns two values of a live event: its current or remaining time, and its added time or match phase. With
 * `isShowAllTimes`, returns all four. Values that the server hasn't sent are left out.
 */
export const getTimes = (statistics: Statistics, isShowAllTimes: boolean): Statistics => {
  if (isShowAllTimes) return pick(statistics, LEFT_BLOCK_STATISTICS);
  const [clock] = pick(statistics, [CurrentTime, RemainingTime]);
  const [phase] = pick(statistics, [AddTime, MatchPhases]);
  return [clock, phase].filter((item) => item !== undefined);
};

export const getScores = (statistics: Statistics) => pick(statistics, RIGHT_BLOCK_STATISTICS);
