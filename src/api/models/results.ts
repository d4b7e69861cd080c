import type { CompletionStatus } from '@/core/wire';
import type { BasicStatistics, Competitor, EventTournament, LinkedEvent, StatisticItem } from './events';
import type { KeyedPage } from './lists';

export interface EventResult {
  id: number;
  /** ISO 8601. */
  eventDate: string;
  completionStatus: CompletionStatus;
  tournament: EventTournament;
  /** The home side first. */
  competitors: Competitor[];
  basicStatistics?: BasicStatistics | null;
  liveStatistics?: StatisticItem[] | null;
  linkedEvents?: LinkedEvent[] | null;
}

export interface EventResultsPage extends KeyedPage<EventResult> {
  paginationKey?: string | null;
}
