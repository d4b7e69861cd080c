import type { EventStatistics } from '@/api/models/events';

type Statistics = Pick<EventStatistics, 'homeStatistics' | 'awayStatistics'> | undefined;

export const useRenderTotalScore = (statistics: Statistics): [home: number, away: number] => [
  statistics?.homeStatistics?.score ?? 0,
  statistics?.awayStatistics?.score ?? 0,
];

/**
 * Returns the scores of both competitors for each period. The home competitor's list determines the order, because the
 * other list may be unsorted.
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
 * Returns the points of both players in the current game. The list is empty until the statistics have loaded. Its
 * values are undefined in sports without games.
 */
export const useRenderTennisGameScore = (statistics: Statistics): (number | undefined)[] =>
  statistics ? [statistics.homeStatistics?.gameScore, statistics.awayStatistics?.gameScore] : [];
