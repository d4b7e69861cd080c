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
 * Returns the clock of a live event, and its added time or match phase, whichever comes first in `statistics`. With
 * `isShowAllTimes`, returns all of them.
 */
export const getTimes = (statistics: Statistics, isShowAllTimes: boolean): Statistics => {
  if (isShowAllTimes) return pick(statistics, LEFT_BLOCK_STATISTICS);
  const [clock] = pick(statistics, [CurrentTime, RemainingTime]);
  const [phase] = pick(statistics, [AddTime, MatchPhases]);
  return [clock, phase].filter((item) => item !== undefined);
};

export const getScores = (statistics: Statistics) => pick(statistics, RIGHT_BLOCK_STATISTICS);
