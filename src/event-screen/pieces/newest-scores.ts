import type { Event, EventStatistics, SideStatistics } from '@/api/models/events';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';

const { Score, ScoresByPeriods, GameScore, CurrentServer } = EEventStatisticsCodes;

type OwnStatistics = Event['statistics'] | undefined;

const read = (statistics: OwnStatistics, code: EEventStatisticsCodes) =>
  getEventStatisticsByCode({ statistics }, code)?.value ?? '';

/** Converts "2:1" to two numbers. Returns undefined for texts such as "A:40". */
const toPair = (score: string) => {
  const pair = score.split(':').map(Number);
  return pair.length === 2 && !pair.some(Number.isNaN) ? (pair as [number, number]) : undefined;
};

/** Combines all scores in `Event.statistics` into one text. If this text changes, a score has changed. */
export const getOwnScores = (statistics: OwnStatistics) =>
  [Score, ScoresByPeriods, GameScore].map((code) => read(statistics, code)).join(' ');

const getSideScores = ({ score, gameScore, periodScores }: SideStatistics) =>
  [score, gameScore, ...(periodScores ?? []).map((period) => period.score)].join(' ');

/** Combines all scores in `EventStatistics` into one text. If this text changes, a score has changed. */
export const getRecordScores = (record?: EventStatistics) =>
  [record?.homeStatistics, record?.awayStatistics].map((side) => getSideScores(side ?? {})).join('-');

/**
 * Adds the points of the current game to `record` if they are missing there, because the server may leave out zeros.
 * `statistics` contains the points as text, such as "15:0".
 */
export const withMissingPoints = (record: EventStatistics, statistics: OwnStatistics): EventStatistics => {
  const game = toPair(read(statistics, GameScore));
  if (!game) return record;
  return {
    ...record,
    homeStatistics: { gameScore: game[0], ...record.homeStatistics },
    awayStatistics: { gameScore: game[1], ...record.awayStatistics },
  };
};

/** Replaces the scores in `record` by those in `statistics`. Only call this if the scores in `statistics` are newer. */
export const withOwnScores = (record: EventStatistics, statistics: OwnStatistics): EventStatistics => {
  const score = toPair(read(statistics, Score));
  const game = toPair(read(statistics, GameScore));
  const periods = read(statistics, ScoresByPeriods)
    .split(', ')
    .map(toPair)
    .filter((period) => period !== undefined);
  const server = read(statistics, CurrentServer);
  const put = (side: 0 | 1, before?: SideStatistics | null): SideStatistics => ({
    ...before,
    ...(score && { score: score[side] }),
    ...(game && { gameScore: game[side] }),
    ...(periods.length > 0 && {
      periodScores: periods.map((period, index) => ({ periodNumber: index + 1, score: period[side] })),
    }),
  });
  return {
    ...record,
    homeStatistics: put(0, record.homeStatistics),
    awayStatistics: put(1, record.awayStatistics),
    ...(server && { commonStatistics: { ...record.commonStatistics, currentServer: Number(server) } }),
  };
};
