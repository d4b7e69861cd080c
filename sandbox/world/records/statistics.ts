import type { Match } from '../match';
import { counters } from '../play/incidents';
import type { EventStatisticsRecord, SideStatistics } from '../types';

const VOLLEYBALL = 104;

/** Returns the statistics of a match, or undefined before the match starts. */
export function eventStatisticsRecord(match: Match): EventStatisticsRecord | undefined {
  const { fixture, state } = match;
  if (!state) return undefined;
  const side = (sideIndex: 0 | 1): SideStatistics => ({
    score: state.score[sideIndex],
    ...(state.game && { gameScore: state.game[sideIndex] }),
    periodScores: state.periods.map((period, index) => ({
      periodNumber: index + 1,
      score: period[sideIndex],
    })),
    periodStats: [],
    ...Object.fromEntries(
      counters.flatMap((counter) => {
        const counted = match.counted(counter);
        return counted ? [[counter, counted[sideIndex]]] : [];
      }),
    ),
  });
  const [home, away] = [side(0), side(1)];
  // In volleyball, list the away team's set scores in reverse order, because real betting servers may do so, too.
  // Clients must find the score of a set by its `periodNumber`, not by its position.
  if (fixture.division.sportId === VOLLEYBALL) away.periodScores.reverse();
  return {
    eventId: fixture.id,
    homeStatistics: home,
    awayStatistics: away,
    commonStatistics: { currentServer: state.server ?? 0 },
  };
}
