import { toIdsArray, toIdsMap } from '@/core/store';
import type { OrderedEntries } from './entries';

export const appendTo = <Item>(lists: Record<number, Item[]>, id: number, item: Item) => {
  lists[id] ??= [];
  lists[id].push(item);
};

/**
 * Returns the ids in the order of the list. Removes duplicates, because screens use the ids as React keys, which must
 * be unique.
 */
export const toOrder = (items: readonly { id: number }[]) => [...new Set(toIdsArray(items, 'id'))];

export const toOrderedEntries = <Item extends { id: number }>(
  items: readonly Item[],
): OrderedEntries<Item> => ({ entries: toIdsMap(items), sortedIds: toOrder(items) });
