import type { EventSourceType, EventStatus } from '@/core/wire';
import type { KeyedPage } from './lists';
import type { EventProbabilities } from './odds';

export interface Competitor {
  id: number;
  name: string;
  sportId?: number;
  countryId?: number;
  /** Only in the events of bets: elsewhere the event's `homeCompetitorIds` tell the sides. */
  home?: boolean;
}

export interface EventTournament {
  id: number;
  name: string;
  sportId: number;
  groupId?: number | null;
  countryId?: number | null;
  top?: boolean;
}

/** One fact about a running match, ready to be shown: "score" "0:1", "current_time" "04:30". */
export interface StatisticItem {
  code: string;
  value: string;
}

export interface Score {
  homeScore: number;
  awayScore: number;
}

export interface BasicStatistics {
  currentScore?: Score | null;
  scoresByPeriod?: Score[] | null;
}

export interface EventSource {
  sourceType: EventSourceType;
  sourceEventId: string;
}

export interface LinkedEvent {
  eventId: number;
}

export interface Event {
  id: number;
  /** ISO 8601. */
  eventDate: string;
  live: boolean;
  status: EventStatus;
  tournament: EventTournament;
  competitors: Competitor[];
  homeCompetitorIds?: number[];
  eventType?: { id?: number; code: string; name: string } | null;
  /** Absent or null: the event has no odds. */
  probabilities?: EventProbabilities | null;
  outcomesCount?: number | null;
  statistics?: StatisticItem[] | null;
  basicStatistics?: BasicStatistics | null;
  sources?: EventSource[] | null;
  linkedEvents?: LinkedEvent[] | null;
  top?: boolean;
  /** Ids of entity tags. */
  tags?: number[] | null;
  comment?: string | null;
  comments?: string[] | null;
  groupId?: number | null;
  statusUpdatedAt?: string;
  /** Closed to this user's bets. */
  excluded?: boolean;
  /** Takes single bets only. */
  onlyOrdinar?: boolean;
}

export type EventsPage = KeyedPage<Event>;

export interface PeriodScore {
  periodNumber: number;
  score: number;
}

export interface SideStatistics {
  score?: number;
  /** The points of the current game, in tennis for example. */
  gameScore?: number;
  periodScores?: PeriodScore[];
  periodStats?: { periodNumber: number }[];
  corners?: number;
  yellowCards?: number;
  redCards?: number;
  shotsOnTarget?: number;
  shotsOffTarget?: number;
  freeKicks?: number;
  offsides?: number;
}

export interface EventStatistics {
  eventId: number;
  homeStatistics?: SideStatistics | null;
  awayStatistics?: SideStatistics | null;
  /** `currentServer`: 1 home, 2 away, 0 nobody. */
  commonStatistics?: { currentServer?: number } | null;
}

export interface SportCounter {
  /** The sport's. */
  id: number;
  /** How many events it has. */
  count: number;
}

export interface EventCounters {
  bySport: SportCounter[];
  byTournament: { id: number; count: number }[];
}

/** A message of the two streams of events. */
export interface EventsUpdateMessage {
  /** From here the stream goes on when it is opened again. */
  cursor?: string;
  /** The server asks for a reload; the id is sent back when the stream is opened again. */
  reload_info?: { id?: number | string };
  event?: Partial<Event> & Pick<Event, 'id'>;
  /** Only the markets that changed. */
  probabilities?: EventProbabilities;
  statistics?: { eventId: number; statistics: StatisticItem[] };
}
