import type { Event } from '@/api/models/events';

/** The values in the short statistics of a match. Most of them can be shown without changes. */
export const EEventStatisticsCodes = {
  /** The score of the home and the away side, such as "0:1". */
  Score: 'score',
  ScoresByPeriods: 'scores_by_periods',
  CurrentTime: 'current_time',
  /** The points in the current game, such as "15:40". */
  GameScore: 'game_score',
  RemainingTime: 'remaining_time',
  /** The minutes of added time, as a number. */
  AddTime: 'add_minutes',
  ScoresInfo: 'scores_info',
  /** The side that serves: "1" for home, "2" for away, "0" for neither. */
  CurrentServer: 'current_server',
  /** The id of the current match phase. */
  MatchPhases: 'match_phase',
  AddScore: 'additional_score',
} as const;
export type EEventStatisticsCodes = (typeof EEventStatisticsCodes)[keyof typeof EEventStatisticsCodes];

const { CurrentTime, RemainingTime, AddTime, MatchPhases } = EEventStatisticsCodes;
const { Score, GameScore, ScoresByPeriods, ScoresInfo, AddScore } = EEventStatisticsCodes;

/** The values on the left of an event card's live status, which shows the time. */
export const LEFT_BLOCK_STATISTICS = [CurrentTime, RemainingTime, AddTime, MatchPhases];
/** The values on the right of an event card's live status, which shows the score. */
export const RIGHT_BLOCK_STATISTICS = [Score, GameScore, ScoresByPeriods, ScoresInfo, AddScore];

export const getEventStatisticsByCode = (event: Pick<Event, 'statistics'>, code: EEventStatisticsCodes) =>
  event.statistics?.find((item) => item.code === code);
