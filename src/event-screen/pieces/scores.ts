import type { EventStatistics } from '@/api/models/events';

type Statistics = Pick<EventStatistics, 'homeStatistics' | 'awayStatistics'> | undefined;

export const useRenderTotalScore = (statistics: Statistics): [home: number, away: number] => [
  statistics?.homeStatistics?.score ?? 0,
  statistics?.awayStatistics?.score ?? 0,
];

/**
 * Returns the scores of both competitors for each period, in the order of the home competitor's list. The away
 * competitor's scores are found by the number of the period.
 */
export const useRenderScoresByPeriod = (statistics: Statistics) => {
  const home = statistics?.homeStatistics?.periodScores ?? [];
  const away = new Map(
    statistics?.awayStatistics?.periodScores?.map(({ periodNumber, score }) => [periodNumber, score]),
  );
  const periods = home.map(({ periodNumber, score }) => ({ home: score, away: away.get(periodNumber) }));
  return {
    scoresByPeriods: [periods.map((period) => period.home), periods.map((period) => period.away)] as const,
    scoresRow: periods.map((period) => `${period.home}:${period.away ?? 0}`).join(', '),
  };
};

/**
 * Returns the points of both players in the current game of a tennis match, such as 40 and 15. The list is empty until
 * the statistics have loaded. In sports without such games, such as volleyball, both values are undefined.
 */
export const useRenderTennisGameScore = (statistics: Statistics): (number | undefined)[] =>
  statistics ? [statistics.homeStatistics?.gameScore, statistics.awayStatistics?.gameScore] : [];
