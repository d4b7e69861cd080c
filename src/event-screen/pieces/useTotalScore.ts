import { useEventScores } from '@/sports-data/statistics/match-statistics';
import { useRenderTotalScore } from './scores';
import { useEventField } from './useEventField';
import { useStatisticsRecord } from './useStatisticsRecord';

const toPoints = (score?: string) => Number(score) || 0;

/**
 * Returns the score of both competitors. Until the detailed statistics have loaded, uses the score that the server has
 * sent with the event. Otherwise, each live match would start at 0:0.
 */
export const useTotalScore = (eventId: number): [home: number, away: number] => {
  const record = useStatisticsRecord(eventId);
  const total = useRenderTotalScore(record);
  const { homeScore, awayScore } = useEventScores({ statistics: useEventField(eventId, 'statistics') });
  return record ? total : [toPoints(homeScore), toPoints(awayScore)];
};
