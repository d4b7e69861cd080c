import type { Event, StatisticItem } from '@/api/models/events';
import { getCompetitorsNames, getEventHomeAwayCompetitors } from '../vocabulary/competitors';
import { EEventStatisticsCodes, getEventStatisticsByCode } from './codes';

/** Of a pair or a team with several names, all of them. */
export const useEventCompetitorsName = (event: Pick<Event, 'competitors' | 'homeCompetitorIds'>) => {
  const { homeCompetitors, awayCompetitors } = getEventHomeAwayCompetitors(event);
  return {
    homeCompetitorName: getCompetitorsNames(homeCompetitors),
    awayCompetitorName: getCompetitorsNames(awayCompetitors),
  };
};

type MatchEvent = Pick<Event, 'statistics'> & Partial<Pick<Event, 'live'>>;

/** Both 0 while a match has no statistics yet; neither side has a score when they leave it out, or before the match. */
export const useEventScores = (event: MatchEvent): { homeScore?: string; awayScore?: string } => {
  if (!event.statistics) return event.live === false ? {} : { homeScore: '0', awayScore: '0' };
  const [homeScore, awayScore] =
    getEventStatisticsByCode(event, EEventStatisticsCodes.Score)?.value.split(':') ?? [];
  return { homeScore, awayScore };
};

export const useCurrentServer = (event: MatchEvent): Pick<StatisticItem, 'value'> | undefined =>
  event.statistics ? getEventStatisticsByCode(event, EEventStatisticsCodes.CurrentServer) : { value: '0' };
