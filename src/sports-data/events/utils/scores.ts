import type { Event, PeriodScore } from '@/api/models/events';

export const sortEventPeriodScores = (scores?: readonly PeriodScore[]) =>
  [...(scores ?? [])].sort((first, second) => first.periodNumber - second.periodNumber);

/**
 * @kept Not used by this app, but by other apps that share this code and show the score of each period in one text,
 * such as "2:1, 0:0".
 */
export const formatScoresByPeriod = ({ basicStatistics }: Pick<Event, 'basicStatistics'>) =>
  (basicStatistics?.scoresByPeriod ?? [])
    .map(({ homeScore, awayScore }) => `${homeScore}:${awayScore}`)
    .join(', ');
