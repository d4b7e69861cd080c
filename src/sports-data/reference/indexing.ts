import { toIdsArray, toIdsMap } from '@/core/store';
import type { OrderedEntries } from './entries';

export const appendTo = <Item>(lists: Record<number, Item[]>, id: number, item: Item) => {
  lists[id] ??= [];
  lists[id].push(item);
};

/** Each id once, whatever the list repeats: it names the tab of a sport or a group of markets. */
export const toOrder = (items: readonly { id: number }[]) => [...new Set(toIdsArray(items, 'id'))];

export const toOrderedEntries = <Item extends { id: number }>(
  items: readonly Item[],
): OrderedEntries<Item> => ({ entries: toIdsMap(items), sortedIds: toOrder(items) });
