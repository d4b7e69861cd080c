import type { Event } from '@/api/models/events';

/** What the short statistics of a match tell, each with its value ready to be shown unless said otherwise. */
export const EEventStatisticsCodes = {
  /** Home and away: "0:1". */
  Score: 'score',
  ScoresByPeriods: 'scores_by_periods',
  CurrentTime: 'current_time',
  /** The points of the current game: "15:40". */
  GameScore: 'game_score',
  RemainingTime: 'remaining_time',
  /** Minutes, as a number. */
  AddTime: 'add_minutes',
  ScoresInfo: 'scores_info',
  /** "1" home, "2" away, "0" nobody. */
  CurrentServer: 'current_server',
  /** The id of a match phase. */
  MatchPhases: 'match_phase',
  AddScore: 'additional_score',
} as const;
export type EEventStatisticsCodes = (typeof EEventStatisticsCodes)[keyof typeof EEventStatisticsCodes];

const { CurrentTime, RemainingTime, AddTime, MatchPhases } = EEventStatisticsCodes;
const { Score, GameScore, ScoresByPeriods, ScoresInfo, AddScore } = EEventStatisticsCodes;

/** The time in the live status of a card. */
export const LEFT_BLOCK_STATISTICS = [CurrentTime, RemainingTime, AddTime, MatchPhases];
/** The score in it. */
export const RIGHT_BLOCK_STATISTICS = [Score, GameScore, ScoresByPeriods, ScoresInfo, AddScore];

export const getEventStatisticsByCode = (event: Pick<Event, 'statistics'>, code: EEventStatisticsCodes) =>
  event.statistics?.find((item) => item.code === code);
