export const EventProbabilitiesCategoryStatus = {
  Unknown: 'CATEGORY_UNKNOWN',
  Trading: 'CATEGORY_TRADING',
  Suspended: 'CATEGORY_SUSPENDED',
} as const;
export type EventProbabilitiesCategoryStatus =
  (typeof EventProbabilitiesCategoryStatus)[keyof typeof EventProbabilitiesCategoryStatus];

export const EventProbabilityTradingStatus = {
  Trading: 'PROBABILITY_TRADING',
  Suspended: 'PROBABILITY_SUSPENDED',
  Settled: 'PROBABILITY_SETTLED',
} as const;
export type EventProbabilityTradingStatus =
  (typeof EventProbabilityTradingStatus)[keyof typeof EventProbabilityTradingStatus];

export const HotProbabilityMarketType = {
  Unknown: 'UNKNOWN',
  MatchWinnerX3: 'MATCH_WINNER_X3',
  DoubleChance: 'DOUBLE_CHANCE',
  Handicap: 'HANDICAP',
  Total: 'TOTAL',
  MatchWinnerX2: 'MATCH_WINNER_X2',
  MatchWinnerX2WithOt: 'MATCH_WINNER_X2_WITH_OT',
  HandicapWithOt: 'HANDICAP_WITH_OT',
  TotalWithOt: 'TOTAL_WITH_OT',
} as const;
export type HotProbabilityMarketType =
  (typeof HotProbabilityMarketType)[keyof typeof HotProbabilityMarketType];

export const MarketLink = {
  Unknown: 'UNKNOWN',
  Any: 'ANY',
  TotalUnder: 'TOTAL_UNDER',
  TotalOver: 'TOTAL_OVER',
  HandicapHome: 'HANDICAP_HOME',
  HandicapAway: 'HANDICAP_AWAY',
  Yes: 'YES',
  No: 'NO',
} as const;
export type MarketLink = (typeof MarketLink)[keyof typeof MarketLink];

export const MarketType = {
  Unknown: 'UNKNOWN',
  All: 'ALL',
  Total: 'TOTAL',
  Handicap: 'HANDICAP',
  YesNo: 'YES_NO',
} as const;
export type MarketType = (typeof MarketType)[keyof typeof MarketType];

export const ParameterOperator = {
  Unknown: 'OPERATOR_UNKNOWN',
  Equal: 'OPERATOR_EQUAL',
  MoreThanOrEqual: 'OPERATOR_MORE_THAN_OR_EQUAL',
  LessThanOrEqual: 'OPERATOR_LESS_THAN_OR_EQUAL',
} as const;
export type ParameterOperator = (typeof ParameterOperator)[keyof typeof ParameterOperator];

export const ParameterType = {
  Unknown: 'PARAMETER_UNKNOWN',
  Value: 'PARAMETER_VALUE',
  PlayerId: 'PARAMETER_PLAYER_ID',
  GoalNumber: 'PARAMETER_GOAL_NUMBER',
  PointNumber: 'PARAMETER_POINT_NUMBER',
  GoalsRange: 'PARAMETER_GOALS_RANGE',
  Bestof: 'PARAMETER_BESTOF',
  MaxGoals: 'PARAMETER_MAX_GOALS',
  SetNumber: 'PARAMETER_SET_NUMBER',
  GameNumber: 'PARAMETER_GAME_NUMBER',
  InningNumber: 'PARAMETER_INNING_NUMBER',
  MapNumber: 'PARAMETER_MAP_NUMBER',
  ExactGoals: 'PARAMETER_EXACT_GOALS',
  TimeRange: 'PARAMETER_TIME_RANGE',
  RoundNumber: 'PARAMETER_ROUND_NUMBER',
  HomeScore: 'PARAMETER_HOME_SCORE',
  AwayScore: 'PARAMETER_AWAY_SCORE',
  HalfNumber: 'PARAMETER_HALF_NUMBER',
  ExtraHalfNumber: 'PARAMETER_EXTRA_HALF_NUMBER',
  QuarterNumber: 'PARAMETER_QUARTER_NUMBER',
  PeriodNumber: 'PARAMETER_PERIOD_NUMBER',
  FrameNumber: 'PARAMETER_FRAME_NUMBER',
  From: 'PARAMETER_FROM',
  To: 'PARAMETER_TO',
  WinningMargin: 'PARAMETER_WINNING_MARGIN',
  CompetitorId: 'PARAMETER_COMPETITOR_ID',
  KillNumber: 'PARAMETER_KILL_NUMBER',
  LegNumber: 'PARAMETER_LEG_NUMBER',
  OverNumber: 'PARAMETER_OVER_NUMBER',
  PointRange: 'PARAMETER_POINT_RANGE',
  WicketNumber: 'PARAMETER_WICKET_NUMBER',
  DeliveryNumber: 'PARAMETER_DELIVERY_NUMBER',
  Number: 'PARAMETER_NUMBER',
  Range: 'PARAMETER_RANGE',
  Exact: 'PARAMETER_EXACT',
  HalfHomeScore: 'PARAMETER_HALF_HOME_SCORE',
  HalfAwayScore: 'PARAMETER_HALF_AWAY_SCORE',
} as const;
export type ParameterType = (typeof ParameterType)[keyof typeof ParameterType];
