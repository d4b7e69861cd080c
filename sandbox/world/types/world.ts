import type { Bookmaker } from './bookmaker';
import type {
  CounterRecord,
  EventRecord,
  EventStatisticsRecord,
  EventStatus,
  MeetingRecord,
  Period,
  TournamentRecord,
} from './events';
import type { Games } from './games';
import type { Messages } from './messages';
import type { Locale } from './names';
import type { EventProbabilities, EventProbabilityMarket, OutcomeParameter, TradingStatus } from './odds';
import type { Cashier } from './payments';
import type { Account, Competitor, Money, User } from './people';
import type { NamedRecord } from './reference';
import type { Results } from './results';

export interface EventQuery extends Period {
  live?: boolean;
  /** Only `true` narrows the list. */
  top?: boolean;
  sportIds?: number[];
  tournamentIds?: number[];
  /** The only way to events that are over. */
  ids?: number[];
}

export interface TournamentQuery extends Period {
  sportIds?: number[];
  includeSubsports?: boolean;
  top?: boolean;
  ids?: number[];
  /** Also those that have no match on the line, only live ones. */
  withLiveAlone?: boolean;
}

/** What moved in one step of the clock. Streams tell it on; nothing else does. */
export type WorldChange =
  | { kind: 'probabilities'; eventId: number; marketIds: number[] }
  | { kind: 'statistics'; eventId: number }
  /** Came onto the line, began, ended, was suspended or resumed. */
  | { kind: 'event'; eventId: number };

export interface World {
  readonly seed: number;
  readonly bookmaker: Bookmaker;
  readonly cashier: Cashier;
  readonly games: Games;
  readonly messages: Messages;
  readonly results: Results;
  /** Milliseconds since 1970, by the world's own clock. */
  now(): number;
  /** Plays everything that happens up to `time`. A time already passed changes nothing. */
  advanceTo(time: number): void;
  /** Called once for each change, after the step that made it is complete. Gives the way to stop. */
  subscribe(listener: (change: WorldChange) => void): () => void;

  tournaments(query: TournamentQuery, locale: Locale): TournamentRecord[];
  counters(of: 'live' | 'line', period?: Period): CounterRecord[];
  /** In order of tournament, then start, with the main markets only. */
  events(query: EventQuery, locale: Locale): EventRecord[];
  /** One event with all its markets. */
  event(id: number, locale: Locale): EventRecord | undefined;
  /** All of an event's odds. Nothing when no bets are taken. */
  probabilities(eventId: number): EventProbabilities | undefined;
  /** The markets that an event has had so far, with the odds that are gone as settled ones. */
  marketsSoFar(eventId: number): EventProbabilityMarket[];
  isTop(eventId: number): boolean;
  eventStatistics(id: number): EventStatisticsRecord | undefined;
  /** The latest first. */
  meetings(eventId: number, locale: Locale): MeetingRecord[];
  hasBroadcast(eventId: number): boolean;
  competitor(id: number): Competitor | undefined;
  players(ids: number[], locale: Locale): NamedRecord[];
  users(): User[];
  user(id: string): User | undefined;
  /** Somebody without a name, under a login that nobody has yet. */
  addUser(login: string, password: string): User;
  account(id: string): Account | undefined;
  /** All money moves here, by whole hundredths. Fails when an account would fall below nothing. */
  moveMoney(accountId: string, change: Partial<Money>): void;
  /** Called after each move. Gives the way to stop. */
  watchAccount(accountId: string, listener: () => void): () => void;

  /** The hands of a test. What they set lasts until the match itself moves on: `freeze` first. */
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
  calendar: CalendarName;
}

/** What is on. `full` is what a developer sees; the small ones are for tests. */
export type CalendarName = 'full' | 'crowded' | 'nothing-live' | 'cases' | 'quiet' | 'empty';
