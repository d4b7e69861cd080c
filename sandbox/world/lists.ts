import type { Division } from './calendar/calendar';
import type { Match } from './match';
import { nameIn } from './names/names';
import { genericSportId } from './names/sports';
import type { CounterRecord, EventQuery, Locale, TournamentQuery, TournamentRecord } from './types';

export function byTournamentAndStart({ fixture: a }: Match, { fixture: b }: Match): number {
  return a.division.id - b.division.id || a.startsAt - b.startsAt || a.id - b.id;
}

/** Everything an event query asks for, except `ids`. */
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

/** Tournaments with matches on the line; those are counted within the asked time. */
export function tournamentRecords(
  matches: readonly Match[],
  { sportIds, includeSubsports, top, scheduledFrom, scheduledTo }: TournamentQuery,
  locale: Locale,
): TournamentRecord[] {
  const counts = new Map<Division, number>();
  for (const { fixture } of selectMatches(matches, { live: false, scheduledFrom, scheduledTo })) {
    counts.set(fixture.division, (counts.get(fixture.division) ?? 0) + 1);
  }
  const isWanted = (sportId: number) =>
    !sportIds?.length ||
    sportIds.includes(sportId) ||
    (includeSubsports === true && sportIds.includes(genericSportId(sportId)));
  return [...counts]
    .map(([division, lineEventCount]) => ({
      id: division.id,
      name: nameIn(locale, division.names),
      sportId: division.sportId,
      top: division.topCourts > 0,
      tags: division.topCourts > 0 ? ['TOP'] : [],
      lineEventCount,
    }))
    .filter((tournament) => isWanted(tournament.sportId) && (!top || tournament.top));
}

export function counterRecords(matches: readonly Match[]): CounterRecord[] {
  const counts = new Map<number, number>();
  for (const { fixture } of matches) {
    const id = genericSportId(fixture.division.sportId);
    counts.set(id, (counts.get(id) ?? 0) + 1);
  }
  return [...counts].map(([id, count]) => ({ id, count })).sort((a, b) => a.id - b.id);
}
