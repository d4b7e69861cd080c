import type { EventTournament } from '@/api/models/events';
import type { ResultGroup, TournamentResult } from '../groups/grouping';

export interface TitleRow {
  tournament: EventTournament;
}

/** The title of a tournament, or one of its results. */
export type ResultRow = TitleRow | TournamentResult;

export const isTitle = (row: ResultRow): row is TitleRow => 'tournament' in row;

export const getRowKey = (row: ResultRow) => (isTitle(row) ? `title ${row.tournament.id}` : String(row.id));

export const getRowType = (row: ResultRow) => (isTitle(row) ? 'title' : 'result');

/**
 * Converts tournaments with their results to rows. If the user searches for a text, a tournament shows only the results
 * that match.
 */
export const toRows = (groups: readonly ResultGroup[]): ResultRow[] =>
  groups.flatMap(({ tournament, events, filteredEvents = events }) => [{ tournament }, ...filteredEvents]);
