import {
  asText,
  flag,
  list,
  number,
  optional,
  orNull,
  record,
  type TypeOf,
  text,
  withDefault,
} from '../records';

export const tournament = record({
  id: number,
  name: withDefault(text, ''),
  sportId: number,
  groupId: optional(orNull(number)),
  countryId: optional(orNull(number)),
  top: optional(flag),
  /** The ids of the tournament's labels, such as the one that marks important ("top") tournaments. */
  tags: optional(orNull(list(number))),
  lineEventCount: optional(orNull(number)),
  liveEventCount: optional(orNull(number)),
  totalEventCount: optional(orNull(number)),
});
export type Tournament = TypeOf<typeof tournament>;

export const tournamentsPage = record({
  items: list(tournament),
  /** The key of the next page. Absent on the last page. */
  paginationKey: optional(orNull(asText)),
});
export type TournamentsPage = TypeOf<typeof tournamentsPage>;
