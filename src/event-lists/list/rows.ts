import { toIdsArray } from '@/core/store';
import type { EventsSection } from '@/sports-data/grouping/useSectionListEvents';

interface TitleRow {
  title: string;
  key: string;
}

/** The title of a section, or the id of an event. */
export type Row = TitleRow | number;

export const isTitle = (row: Row): row is TitleRow => typeof row === 'object';

export const getRowKey = (row: Row) => (isTitle(row) ? row.key : String(row));

/**
 * Converts sections to rows. An event that occurs in two sections is only shown in the first of them. This happens when
 * an upcoming event has just become live.
 */
export const toRows = (sections: readonly EventsSection[]): Row[] => {
  const shown = new Set<number>();
  const timesByTitle: Record<string, number> = {};
  return sections.flatMap(({ title, data }): Row[] => {
    const ids = toIdsArray(data).filter((id) => !shown.has(id) && shown.add(id));
    if (ids.length === 0) return [];
    const time = (timesByTitle[title] ?? 0) + 1;
    timesByTitle[title] = time;
    return [{ title, key: `${title} ${time}` }, ...ids];
  });
};
