import type { CounterRecord, EventStatistic, Period } from './events';
import type { Locale } from './names';

interface Score {
  homeScore: number;
  awayScore: number;
}

export type CompletionStatus = 'LIVE' | 'ENDED';

export interface ResultRecord {
  id: number;
  /** ISO 8601, UTC. */
  eventDate: string;
  /** Live while it is played. */
  completionStatus: CompletionStatus;
  tournament: { id: number; name: string; sportId: number };
  /** The home side, then the other. Two who play together are one. */
  competitors: { name: string; sportId: number }[];
  /** Nothing for a match that didn't take place. */
  basicStatistics: { currentScore: Score; scoresByPeriod: Score[] } | null;
  liveStatistics: EventStatistic[];
  linkedEvents: { eventId: number }[];
}

export interface ResultQuery extends Period {
  sportIds?: number[];
  /** With those that stand under the sports. */
  includeSubsports?: boolean;
  tournamentIds?: number[];
  completionStatus?: CompletionStatus;
  /** Whether a side's name is what is looked for. */
  isNamed?: (name: string) => boolean;
  /** Only what stands after, or before, the match with this id, which need not be in the list itself. */
  after?: number;
  before?: number;
}

/** Of all matches that have begun. */
export interface Results {
  count(period: Period): { bySport: CounterRecord[]; byTournament: CounterRecord[] };
  /** The ids by tournament, then start. None of the matches is played for that. */
  find(query: ResultQuery, locale: Locale): number[];
  record(id: number, locale: Locale): ResultRecord | undefined;
}
