import type { Event } from '@/api/models/events';

/** The codes that identify the values in `event.statistics`, such as the score and the time of a match. */
export const EEventStatisticsCodes = {
  /** The score of the home and the away side, such as "0:1". */
  Score: 'score',
  ScoresByPeriods: 'scores_by_periods',
  CurrentTime: 'current_time',
  /** The points in the current game of a tennis match, such as "15:40". */
  GameScore: 'game_score',
  RemainingTime: 'remaining_time',
  /** The minutes of added time, such as "5". */
  AddTime: 'add_minutes',
  ScoresInfo: 'scores_info',
  /** The value with this code says which side serves: "1" for home, "2" for away, "0" for neither. */
  CurrentServer: 'current_server',
  /** The id of the current phase of the match, such as the first half. */
  MatchPhases: 'match_phase',
  AddScore: 'additional_score',
} as const;
export type EEventStatisticsCodes = (typeof EEventStatisticsCodes)[keyof typeof EEventStatisticsCodes];

const { CurrentTime, RemainingTime, AddTime, MatchPhases } = EEventStatisticsCodes;
const { Score, GameScore, ScoresByPeriods, ScoresInfo, AddScore } = EEventStatisticsCodes;

/** The values that the card of a live event shows on the left: the time and the phase of the match. */
export const LEFT_BLOCK_STATISTICS = [CurrentTime, RemainingTime, AddTime, MatchPhases];
/** The values that the card of a live event shows on the right, such as the score of the match and of each period. */
export const RIGHT_BLOCK_STATISTICS = [Score, GameScore, ScoresByPeriods, ScoresInfo, AddScore];

export const getEventStatisticsByCode = (event: Pick<Event, 'statistics'>, code: EEventStatisticsCodes) =>
  event.statistics?.find((item) => item.code === code);
