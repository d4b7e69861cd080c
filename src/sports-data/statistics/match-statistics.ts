import type { Event, StatisticItem } from '@/api/models/events';
import { getCompetitorsNames, getEventHomeAwayCompetitors } from '../vocabulary/competitors';
import { EEventStatisticsCodes, getEventStatisticsByCode } from './codes';

/** Returns the names of both sides. A side can consist of several competitors. */
export const useEventCompetitorsName = (event: Pick<Event, 'competitors' | 'homeCompetitorIds'>) => {
  const { homeCompetitors, awayCompetitors } = getEventHomeAwayCompetitors(event);
  return {
    homeCompetitorName: getCompetitorsNames(homeCompetitors),
    awayCompetitorName: getCompetitorsNames(awayCompetitors),
  };
};

type MatchEvent = Pick<Event, 'statistics'> & Partial<Pick<Event, 'live'>>;

/**
 * Returns the score of a match. If the server has sent no statistics, returns 0:0 for a live match and nothing for an
 * upcoming one.
 */
export const useEventScores = (event: MatchEvent): { homeScore?: string; awayScore?: string } => {
  if (!event.statistics) return event.live === false ? {} : { homeScore: '0', awayScore: '0' };
  const [homeScore, awayScore] =
    getEventStatisticsByCode(event, EEventStatisticsCodes.Score)?.value.split(':') ?? [];
  return { homeScore, awayScore };
};

export const useCurrentServer = (event: MatchEvent): Pick<StatisticItem, 'value'> | undefined =>
  event.statistics ? getEventStatisticsByCode(event, EEventStatisticsCodes.CurrentServer) : { value: '0' };
