import type { Event } from '@/api/models/events';
import type { Tournament } from '@/api/models/tournaments';
import { getEventHomeAwayCompetitors } from '@/sports-data/vocabulary/competitors';

export type FoundItem = Event | Tournament;

export const isEvent = (item: FoundItem): item is Event => 'tournament' in item;

/** The first of each side stands for it. */
const getSearchItemsEventName = (event: Event) => {
  const { homeCompetitors, awayCompetitors } = getEventHomeAwayCompetitors(event);
  return `${homeCompetitors[0]?.name ?? ''} - ${awayCompetitors[0]?.name ?? ''}`;
};

export const getItemName = (item: FoundItem) =>
  isEvent(item) ? getSearchItemsEventName(item) : (item.name ?? '');

/**
 * Where the text stands in a name, in upper or lower case; -1 if it doesn't. The name is compared piece by piece:
 * some letters are longer in lower case, so places in a name that was changed as a whole are others.
 */
export const findText = (name: string, text: string) => {
  const wanted = text.toLowerCase();
  for (let start = 0; start + text.length <= name.length; start += 1) {
    if (name.slice(start, start + text.length).toLowerCase() === wanted) return start;
  }
  return -1;
};

/** Those with the text in their name come first. Otherwise the order stays. */
export const putMatchesFirst = <Item extends FoundItem>(items: readonly Item[], text: string): Item[] => {
  const matches = new Set(items.filter((item) => findText(getItemName(item), text) !== -1));
  return [...matches, ...items.filter((item) => !matches.has(item))];
};
