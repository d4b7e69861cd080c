import type { EventStatistics } from '@/api/models/events';

type Statistics = Pick<EventStatistics, 'homeStatistics' | 'awayStatistics'> | undefined;

export const useRenderTotalScore = (statistics: Statistics): [home: number, away: number] => [
  statistics?.homeStatistics?.score ?? 0,
  statistics?.awayStatistics?.score ?? 0,
];

/**
 * Returns both competitors' scores by period. The periods are in the order of the home side, because the store doesn't
 * sort those of the away side.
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

/** Returns the points of the current game. Empty without statistics, and undefined for sports without games. */
export const useRenderTennisGameScore = (statistics: Statistics): (number | undefined)[] =>
  statistics ? [statistics.homeStatistics?.gameScore, statistics.awayStatistics?.gameScore] : [];
