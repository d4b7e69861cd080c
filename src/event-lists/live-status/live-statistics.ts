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

const isEmpty = ({ code, value }: StatisticItem) =>
  !value || (code === AddTime && Number.parseInt(value, 10) === 0);

/** Returns the first value with one of these codes. Skips empty values and 0 added minutes if another value follows. */
const pickFirst = (statistics: Statistics, codes: readonly string[]) => {
  const found = pick(statistics, codes);
  return found.find((item) => !isEmpty(item)) ?? found[0];
};

/**
 * Returns two values of a live event: its current or remaining time, and its added time or match phase. With
 * `isShowAllTimes`, returns all four. Values that the server hasn't sent are left out.
 */
export const getTimes = (statistics: Statistics, isShowAllTimes: boolean): Statistics => {
  if (isShowAllTimes) return pick(statistics, LEFT_BLOCK_STATISTICS);
  const clock = pickFirst(statistics, [CurrentTime, RemainingTime]);
  const phase = pickFirst(statistics, [AddTime, MatchPhases]);
  return [clock, phase].filter((item) => item !== undefined);
};

export const getScores = (statistics: Statistics) => pick(statistics, RIGHT_BLOCK_STATISTICS);
