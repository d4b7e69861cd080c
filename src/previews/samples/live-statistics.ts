import type { StatisticItem } from '@/api/models/events';
import { EEventStatisticsCodes } from '@/sports-data/statistics/codes';

const { Score, CurrentTime, RemainingTime, AddTime, ScoresInfo, GameScore, MatchPhases, AddScore } =
  EEventStatisticsCodes;

const score = { code: Score, value: '0:1' };
const remainingTime = { code: RemainingTime, value: '32:23' };
const gameScore = { code: GameScore, value: '1:2' };
const addedMinutes = { code: AddTime, value: '5' };
const scoresInfo = { code: ScoresInfo, value: '(23:132, 34:13, 54:1)' };

/** The scores, times and other statistics of invented live matches. Some have more details than others. */
export const liveStatistics: StatisticItem[][] = [
  [score, { code: CurrentTime, value: '04:30' }, addedMinutes, scoresInfo],
  [score, remainingTime, gameScore, { code: MatchPhases, value: '1' }],
  [score, scoresInfo],
  [score, remainingTime, gameScore, addedMinutes, { code: AddScore, value: '0:1' }],
];
