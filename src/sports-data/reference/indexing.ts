import { toIdsArray, toIdsMap } from '@/core/store';
import type { OrderedEntries } from './entries';

export const appendTo = <Item>(lists: Record<number, Item[]>, id: number, item: Item) => {
  lists[id] ??= [];
  lists[id].push(item);
};

/** Returns the ids in the order of the list, without duplicates, because screens use them as keys. */
export const toOrder = (items: readonly { id: number }[]) => [...new Set(toIdsArray(items, 'id'))];

export const toOrderedEntries = <Item extends { id: number }>(
  items: readonly Item[],
): OrderedEntries<Item> => ({ entries: toIdsMap(items), sortedIds: toOrder(items) });
