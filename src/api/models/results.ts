import type { CompletionStatus } from '@/core/wire';
import {
  cursor,
  decisive,
  list,
  moment,
  number,
  oneOf,
  optional,
  or,
  orNull,
  record,
  type TypeOf,
  text,
  wholeList,
} from '../records';
import { basicStatistics, eventTournament, linkedEvent, statisticItem } from './events';

/** Most come without an id: 0 then. */
const competitorOfResult = record({ id: or(number, 0), name: or(text, ''), sportId: optional(number) });

export const eventResult = record({
  id: number,
  /** Empty if it isn't known. */
  eventDate: or(moment, ''),
  completionStatus: or(oneOf<CompletionStatus>(), '' as CompletionStatus),
  tournament: eventTournament,
  /** The home side first. */
  competitors: wholeList(competitorOfResult),
  basicStatistics: decisive(orNull(basicStatistics)),
  liveStatistics: optional(orNull(list(statisticItem))),
  linkedEvents: optional(orNull(list(linkedEvent))),
});
export type EventResult = TypeOf<typeof eventResult>;

export const eventResultsPage = record({
  items: list(eventResult),
  paginationKeyForward: optional(orNull(cursor)),
  paginationKeyBackward: optional(orNull(cursor)),
  paginationKey: optional(orNull(cursor)),
});
export type EventResultsPage = TypeOf<typeof eventResultsPage>;
