import type { Calendar, Fixture } from './calendar/calendar';
import { inListOrder, isOfSports } from './lists';
import { sideName } from './records/event';
import type { Locale, PageQuery } from './types';

/**
 * Returns a function that checks whether a match belongs to the list that a client has requested, for example to the
 * matches of one tournament. The function doesn't check when the match starts, because its callers do.
 */
export function createPageFilter(
  calendar: Calendar,
  { tournamentIds, matchesNames, ...query }: PageQuery,
  locale: Locale,
): (fixture: Fixture) => boolean {
  const after = calendar.fixtureById(query.after ?? 0);
  const before = calendar.fixtureById(query.before ?? 0);
  return (fixture) =>
    (!after || inListOrder(fixture, after) > 0) &&
    (!before || inListOrder(fixture, before) < 0) &&
    isOfSports(fixture.division.sportId, query) &&
    (!tournamentIds?.length || tournamentIds.includes(fixture.division.id)) &&
    (!matchesNames || matchesNames(`${sideName(fixture.home, locale)} ${sideName(fixture.away, locale)}`));
}
