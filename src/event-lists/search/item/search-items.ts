import type { Event } from '@/api/models/events';
import type { Tournament } from '@/api/models/tournaments';
import { getEventHomeAwayCompetitors } from '@/sports-data/vocabulary/competitors';

export type FoundItem = Event | Tournament;

export const isEvent = (item: FoundItem): item is Event => 'tournament' in item;

/**
 * Returns a title such as "Home team - Away team". If players compete in pairs, only the first player of each pair is
 * named.
 */
const getSearchItemsEventName = (event: Event) => {
  const { homeCompetitors, awayCompetitors } = getEventHomeAwayCompetitors(event);
  return `${homeCompetitors[0]?.name ?? ''} - ${awayCompetitors[0]?.name ?? ''}`;
};

export const getItemName = (item: FoundItem) =>
  isEvent(item) ? getSearchItemsEventName(item) : (item.name ?? '');

/**
 * Returns the position of `text` in `name`, ignoring case, or -1. Doesn't search in `name.toLowerCase()`, because that
 * can be longer than `name`, so the position would be wrong.
 */
export const findText = (name: string, text: string) => {
  const wanted = text.toLowerCase();
  for (let start = 0; start + text.length <= name.length; start += 1) {
    if (name.slice(start, start + text.length).toLowerCase() === wanted) return start;
  }
  return -1;
};

/** Moves items with the text in their name to the front, and otherwise keeps the order. */
export const putMatchesFirst = <Item extends FoundItem>(items: readonly Item[], text: string): Item[] => {
  const matches = new Set(items.filter((item) => findText(getItemName(item), text) !== -1));
  return [...matches, ...items.filter((item) => !matches.has(item))];
};
