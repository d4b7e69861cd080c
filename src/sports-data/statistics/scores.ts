import type { BasicStatistics, Score } from '@/api/models/events';
import { EMPTY_ARRAY } from '@/core/config/empty-array';

const write = ({ homeScore, awayScore }: Score) => `${homeScore}:${awayScore}`;

/** Returns a score such as "2:1", or an empty text if there is none. */
export const getEventStatisticScoreCurrent = (score: BasicStatistics['currentScore']) =>
  score ? write(score) : '';

export const getEventStatisticScoreByPeriod = (
  scores: BasicStatistics['scoresByPeriod'],
): readonly string[] => scores?.map(write) ?? EMPTY_ARRAY;
