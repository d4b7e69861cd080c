export const ActiveEventStatus = {
  Open: 'EVENT_OPEN',
  Trading: 'EVENT_TRADING',
  Suspended: 'EVENT_SUSPENDED',
  Planning: 'EVENT_PLANNING',
} as const;
export type ActiveEventStatus = (typeof ActiveEventStatus)[keyof typeof ActiveEventStatus];

export const BroadcastType = {
  Hls: 'HLS',
  Iframe: 'IFRAME',
} as const;
export type BroadcastType = (typeof BroadcastType)[keyof typeof BroadcastType];

export const CompletionStatus = {
  Ended: 'ENDED',
  Live: 'LIVE',
} as const;
export type CompletionStatus = (typeof CompletionStatus)[keyof typeof CompletionStatus];

export const CursorResetPolicy = {
  Earliest: 'EARLIEST',
  Latest: 'LATEST',
  Strict: 'STRICT',
} as const;
export type CursorResetPolicy = (typeof CursorResetPolicy)[keyof typeof CursorResetPolicy];

export const EventLiveliness = {
  Line: 'LINE',
  Live: 'LIVE',
  All: 'ALL',
} as const;
export type EventLiveliness = (typeof EventLiveliness)[keyof typeof EventLiveliness];

export const EventSourceType = {
  Unknown: 'EVENT_SOURCE_UNKNOWN',
  Betradar: 'EVENT_SOURCE_BETRADAR',
  Betgenius: 'EVENT_SOURCE_BETGENIUS',
  Betconstruct: 'EVENT_SOURCE_BETCONSTRUCT',
  Lsports: 'EVENT_SOURCE_LSPORTS',
  Betbazar: 'EVENT_SOURCE_BETBAZAR',
  Model: 'EVENT_SOURCE_MODEL',
  Manual: 'EVENT_SOURCE_MANUAL',
  ForcedModel: 'EVENT_SOURCE_FORCED_MODEL',
  Quelmar: 'EVENT_SOURCE_QUELMAR',
  Beter: 'EVENT_SOURCE_BETER',
  Baseline: 'EVENT_SOURCE_BASELINE',
  Openbet: 'EVENT_SOURCE_OPENBET',
  Fonbet: 'EVENT_SOURCE_FONBET',
  Sportlevel: 'EVENT_SOURCE_SPORTLEVEL',
  Maxsports: 'EVENT_SOURCE_MAXSPORTS',
  AutoCalculation: 'EVENT_SOURCE_AUTO_CALCULATION',
} as const;
export type EventSourceType = (typeof EventSourceType)[keyof typeof EventSourceType];

export const EventStatus = {
  Open: 'EVENT_OPEN',
  Trading: 'EVENT_TRADING',
  Suspended: 'EVENT_SUSPENDED',
  Planning: 'EVENT_PLANNING',
  Closed: 'EVENT_CLOSED',
  Ended: 'EVENT_ENDED',
  Cancelled: 'EVENT_CANCELLED',
  Postponed: 'EVENT_POSTPONED',
  Interrupted: 'EVENT_INTERRUPTED',
  Retired: 'EVENT_RETIRED',
} as const;
export type EventStatus = (typeof EventStatus)[keyof typeof EventStatus];

export const ExclusionEntityType = {
  Sport: 'SPORT',
  SportGroup: 'SPORT_GROUP',
  Tournament: 'TOURNAMENT',
  SportEvent: 'SPORT_EVENT',
} as const;
export type ExclusionEntityType = (typeof ExclusionEntityType)[keyof typeof ExclusionEntityType];

export const LogoEntityType = {
  Tournament: 'TOURNAMENT',
  Competitor: 'COMPETITOR',
  Player: 'PLAYER',
} as const;
export type LogoEntityType = (typeof LogoEntityType)[keyof typeof LogoEntityType];

export const LogoExtension = {
  Svg: 'SVG',
  Png: 'PNG',
  Jpg: 'JPG',
} as const;
export type LogoExtension = (typeof LogoExtension)[keyof typeof LogoExtension];

export const Order = {
  Asc: 'ASC',
  Desc: 'DESC',
} as const;
export type Order = (typeof Order)[keyof typeof Order];

export const OrderDirection = {
  Asc: 'ASC',
  Desc: 'DESC',
} as const;
export type OrderDirection = (typeof OrderDirection)[keyof typeof OrderDirection];

export const PaginationKeyDirection = {
  Forward: 'FORWARD',
  Backward: 'BACKWARD',
} as const;
export type PaginationKeyDirection = (typeof PaginationKeyDirection)[keyof typeof PaginationKeyDirection];

export const PeriodStatType = {
  MainScore: 'MAIN_SCORE',
  Corners: 'CORNERS',
  YellowCards: 'YELLOW_CARDS',
  ShotsOnTarget: 'SHOTS_ON_TARGET',
  Offsides: 'OFFSIDES',
  Fouls: 'FOULS',
  ThrowIns: 'THROW_INS',
  Woodworks: 'WOODWORKS',
  GoalKicks: 'GOAL_KICKS',
} as const;
export type PeriodStatType = (typeof PeriodStatType)[keyof typeof PeriodStatType];

export const ProviderType = {
  Unknown: 'UNKNOWN',
  Betradar: 'BETRADAR',
  Perform: 'PERFORM',
  Img: 'IMG',
  IGameMedia: 'I_GAME_MEDIA',
} as const;
export type ProviderType = (typeof ProviderType)[keyof typeof ProviderType];

export const SearchQueryField = {
  All: 'ALL',
  TournamentName: 'TOURNAMENT_NAME',
  CompetitorName: 'COMPETITOR_NAME',
} as const;
export type SearchQueryField = (typeof SearchQueryField)[keyof typeof SearchQueryField];

export const TagFilterOperation = {
  Strict: 'STRICT',
  Loose: 'LOOSE',
} as const;
export type TagFilterOperation = (typeof TagFilterOperation)[keyof typeof TagFilterOperation];
