import { useEventScores } from '@/sports-data/statistics/match-statistics';
import { useRenderTotalScore } from './scores';
import { useEventField } from './useEventField';
import { useStatisticsRecord } from './useStatisticsRecord';

const toPoints = (score?: string) => Number(score) || 0;

/** The event comes with its score: without it a running match would begin at 0:0 until its statistics are there. */
export const useTotalScore = (eventId: number): [home: number, away: number] => {
  const record = useStatisticsRecord(eventId);
  const total = useRenderTotalScore(record);
  const { homeScore, awayScore } = useEventScores({ statistics: useEventField(eventId, 'statistics') });
  return record ? total : [toPoints(homeScore), toPoints(awayScore)];
};
