import { toIdsArray, toIdsMap } from '@/core/store';
import type { OrderedEntries } from './entries';

export const appendTo = <Item>(lists: Record<number, Item[]>, id: number, item: Item) => {
  lists[id] ??= [];
  lists[id].push(item);
};

export const toOrderedEntries = <Item extends { id: number }>(
  items: readonly Item[],
): OrderedEntries<Item> => ({ entries: toIdsMap(items), sortedIds: toIdsArray(items, 'id') });
