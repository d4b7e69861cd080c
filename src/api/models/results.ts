import type { CompletionStatus } from '@/core/wire';
import {
  asText,
  completeList,
  decisive,
  isoDate,
  list,
  number,
  oneOf,
  optional,
  orNull,
  record,
  type TypeOf,
  text,
  withDefault,
} from '../records';
import { basicStatistics, eventTournament, linkedEvent, statisticItem } from './events';

/** A competitor in the result of a match. The id is 0 if the server sends none, as for most competitors. */
const competitorOfResult = record({
  id: withDefault(number, 0),
  name: withDefault(text, ''),
  sportId: optional(number),
});

export const eventResult = record({
  id: number,
  /** Empty if the date is unknown. */
  eventDate: withDefault(isoDate, ''),
  completionStatus: withDefault(oneOf<CompletionStatus>(), '' as CompletionStatus),
  tournament: eventTournament,
  /** The home side comes first. */
  competitors: completeList(competitorOfResult),
  basicStatistics: decisive(orNull(basicStatistics)),
  liveStatistics: optional(orNull(list(statisticItem))),
  linkedEvents: optional(orNull(list(linkedEvent))),
});
export type EventResult = TypeOf<typeof eventResult>;

export const eventResultsPage = record({
  items: list(eventResult),
  paginationKeyForward: optional(orNull(asText)),
  paginationKeyBackward: optional(orNull(asText)),
  paginationKey: optional(orNull(asText)),
});
export type EventResultsPage = TypeOf<typeof eventResultsPage>;
