import type { EventStatistics } from '@/api/models/events';

type Statistics = Pick<EventStatistics, 'homeStatistics' | 'awayStatistics'> | undefined;

export const useRenderTotalScore = (statistics: Statistics): [home: number, away: number] => [
  statistics?.homeStatistics?.score ?? 0,
  statistics?.awayStatistics?.score ?? 0,
];

/** The periods are those of the home side, which the store keeps in order; the other side's may come in any. */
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

/** Nothing before there are statistics; a side whose sport has no games lacks its points. */
export const useRenderTennisGameScore = (statistics: Statistics): (number | undefined)[] =>
  statistics ? [statistics.homeStatistics?.gameScore, statistics.awayStatistics?.gameScore] : [];
