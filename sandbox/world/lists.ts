import type { Division, Fixture } from './calendar/calendar';
import type { Match } from './match';
import { nameIn } from './names/names';
import { genericSportId } from './names/sports';
import { TOP_TAG_ID } from './reference/tags';
import type {
  CounterRecord,
  EventQuery,
  Locale,
  PageQuery,
  TournamentQuery,
  TournamentRecord,
} from './types';

export const inListOrder = (a: Fixture, b: Fixture) =>
  a.division.id - b.division.id || a.startsAt - b.startsAt || a.id - b.id;

export const byTournamentAndStart = (a: Match, b: Match) => inListOrder(a.fixture, b.fixture);

export const isOfSports = (
  sportId: number,
  { sportIds, includeSubsports }: Pick<PageQuery, 'sportIds' | 'includeSubsports'>,
) =>
  !sportIds?.length ||
  sportIds.includes(sportId) ||
  (includeSubsports === true && sportIds.includes(genericSportId(sportId)));

/**
 * Returns the matches that meet the conditions of the query. If the query has `ids`, `matches` must contain only the
 * matches with these ids.
 */
export function selectMatches(matches: readonly Match[], query: EventQuery): Match[] {
  const { live, top, sportIds, tournamentIds, scheduledFrom, scheduledTo } = query;
  return matches.filter(
    ({ live: isLive, fixture: { division, startsAt, top: isTop } }) =>
      (live === undefined || live === isLive) &&
      (!top || isTop) &&
      (!sportIds?.length || sportIds.includes(division.sportId)) &&
      (!tournamentIds?.length || tournamentIds.includes(division.id)) &&
      (scheduledFrom === undefined || startsAt >= scheduledFrom) &&
      (scheduledTo === undefined || startsAt <= scheduledTo),
  );
}

/** Returns tournaments with the number of their matches in the given period. */
export function tournamentRecords(
  matches: readonly Match[],
  { ids, sportIds, includeSubsports, top, includesLiveOnly, ...period }: TournamentQuery,
  locale: Locale,
): TournamentRecord[] {
  const isWanted = ({ id, sportId, topCourts }: Division) =>
    (!ids?.length || ids.includes(id)) &&
    (!top || topCourts > 0) &&
    isOfSports(sportId, { sportIds, includeSubsports });

  const counts = new Map<Division, { line: number; total: number }>();
  for (const { live, fixture } of selectMatches(matches, period)) {
    if (!isWanted(fixture.division)) continue;
    const { line, total } = counts.get(fixture.division) ?? { line: 0, total: 0 };
    counts.set(fixture.division, { line: live ? line : line + 1, total: total + 1 });
  }
  return [...counts]
    .filter(([, { line }]) => line > 0 || includesLiveOnly)
    .map(([{ id, names, sportId, topCourts }, { line, total }]) => ({
      id,
      name: nameIn(locale, names),
      sportId,
      top: topCourts > 0,
      tags: topCourts > 0 ? [TOP_TAG_ID] : [],
      lineEventCount: line,
      totalEventCount: total,
    }));
}

export function countBy(fixtures: readonly Fixture[], idOf: (division: Division) => number): CounterRecord[] {
  const counts = new Map<number, number>();
  for (const { division } of fixtures) {
    const id = idOf(division);
    counts.set(id, (counts.get(id) ?? 0) + 1);
  }
  return [...counts].map(([id, count]) => ({ id, count })).sort((a, b) => a.id - b.id);
}

export const countBySport = (fixtures: readonly Fixture[], { separately = false } = {}) =>
  countBy(fixtures, ({ sportId }) => (separately ? sportId : genericSportId(sportId)));
