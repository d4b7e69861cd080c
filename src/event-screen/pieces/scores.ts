import type { EventStatistics } from '@/api/models/events';

type Statistics = Pick<EventStatistics, 'homeStatistics' | 'awayStatistics'> | undefined;

export const useRenderTotalScore = (statistics: Statistics): [home: number, away: number] => [
  statistics?.homeStatistics?.score ?? 0,
  statistics?.awayStatistics?.score ?? 0,
];

/**
 * Returns the score of each period, such as a half, in two forms: as one list of numbers for each competitor, and as a
 * text such as "1:0, 2:1".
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
