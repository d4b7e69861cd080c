/** The records the betting server sends, and the hands by which requests and tests touch the world. */

export type Locale = 'ru' | 'en' | 'kz' | 'uz' | 'cn';

export type EventStatus = 'EVENT_OPEN' | 'EVENT_TRADING' | 'EVENT_SUSPENDED' | 'EVENT_ENDED';

export type TradingStatus = 'PROBABILITY_TRADING' | 'PROBABILITY_SUSPENDED';

export interface SportRecord {
  id: number;
  code: string;
  name: string;
  /** The sport whose lists also show this one: cyber football stands under cybersport. */
  genericSportId: number | null;
}

export interface TournamentRecord {
  id: number;
  name: string;
  sportId: number;
  top: boolean;
  tags: string[];
  lineEventCount: number;
}

export interface CounterRecord {
  /** A generic sport's id. */
  id: number;
  count: number;
}

export interface OutcomeParameter {
  type: string;
  value: string;
}

export interface EventProbability {
  eventId: number;
  outcomeTypeId: number;
  virtualMarketId: number;
  parameters: OutcomeParameter[];
  odd: number;
  tradingStatus: TradingStatus;
}

export interface EventProbabilityMarket {
  marketId: number;
  probabilities: EventProbability[];
}

export interface EventProbabilities {
  eventId: number;
  /** Grows with every changed odd or trading status, across restarts too, and stays put otherwise. */
  version: number;
  timestamp: number;
  markets: EventProbabilityMarket[];
}

export interface EventStatistic {
  code: string;
  value: string;
}

export interface EventRecord {
  id: number;
  /** ISO 8601, UTC. */
  eventDate: string;
  live: boolean;
  status: EventStatus;
  top: boolean;
  tags: string[];
  eventType: { code: string; name: string };
  tournament: { id: number; name: string; sportId: number; groupId: number | null };
  competitors: { id: number; name: string }[];
  homeCompetitorIds: number[];
  sources: { sourceType: string; sourceEventId: string }[];
  comments: string[];
  outcomesCount: number | null;
  statistics: EventStatistic[];
  probabilities: EventProbabilities | null;
}

export interface SideStatistics {
  score: number;
  /** Tennis: the points of the current game. */
  gameScore?: number;
  periodScores: { periodNumber: number; score: number }[];
  periodStats: { periodNumber: number; code: string; value: number }[];
}

export interface EventStatisticsRecord {
  eventId: number;
  homeStatistics: SideStatistics;
  awayStatistics: SideStatistics;
  /** Who serves: 1 home, 2 away, 0 nobody. */
  commonStatistics: { currentServer: 0 | 1 | 2 };
}

export interface EventQuery {
  live?: boolean;
  /** Only `true` narrows the list. */
  top?: boolean;
  sportIds?: number[];
  tournamentIds?: number[];
  /** The only way to events that have ended. */
  ids?: number[];
  scheduledFrom?: number;
  scheduledTo?: number;
}

export interface TournamentQuery {
  sportIds?: number[];
  includeSubsports?: boolean;
  top?: boolean;
  scheduledFrom?: number;
  scheduledTo?: number;
}

export interface Competitor {
  id: number;
  names: Record<'ru' | 'en', string>;
  /** Two colours for the crest. */
  colours: [string, string];
}

export interface User {
  id: string;
  login: string;
  password: string;
  firstName: string;
  lastName: string;
  accountId: string;
  favouriteEventIds: number[];
}

export interface Account {
  id: string;
  userId: string;
  currency: string;
  /** Hundredths of the currency unit. */
  balance: number;
}

/** What moved in one step of the clock. Streams tell it on; nothing else does. */
export type WorldChange =
  | { kind: 'probabilities'; eventId: number; marketIds: number[] }
  | { kind: 'statistics'; eventId: number }
  /** Came onto the line, began, ended, was suspended or resumed. */
  | { kind: 'event'; eventId: number };

export interface World {
  readonly seed: number;
  /** Milliseconds since 1970, by the world's own clock. */
  now(): number;
  /** Plays everything that happens up to `time`. A time already passed changes nothing. */
  advanceTo(time: number): void;
  /** Called once for each change, after the step that made it is complete. Gives the way to stop. */
  subscribe(listener: (change: WorldChange) => void): () => void;

  sports(locale: Locale): SportRecord[];
  tournaments(query: TournamentQuery, locale: Locale): TournamentRecord[];
  counters(of: 'live' | 'line'): CounterRecord[];
  /** In order of tournament, then start. */
  events(query: EventQuery, locale: Locale): EventRecord[];
  /** One event with all its markets; lists carry the main ones only. */
  event(id: number, locale: Locale): EventRecord | undefined;
  eventStatistics(id: number): EventStatisticsRecord | undefined;
  competitor(id: number): Competitor | undefined;
  users(): User[];
  user(id: string): User | undefined;
  account(id: string): Account | undefined;

  /** The hands of a test. */
  setOdd(eventId: number, outcomeTypeId: number, odd: number, parameters?: OutcomeParameter[]): void;
  setTradingStatus(eventId: number, marketId: number, status: TradingStatus): void;
  setEventStatus(eventId: number, status: EventStatus): void;
  /** Stops odds, clocks and scores from moving by themselves, so that a test sees only its own changes. */
  freeze(): void;
}

export interface WorldOptions {
  seed: number;
  /** World time at the start, in milliseconds since 1970. */
  now: number;
  scenario: ScenarioName;
}

/** `full` is what a developer sees; the small ones are for tests. */
export type ScenarioName = 'full' | 'quiet' | 'empty';
