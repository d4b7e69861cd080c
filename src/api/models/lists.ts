import { cursor, flag, list, optional, or, orNull, type Reading, record } from '../records';

export interface ItemList<Item> {
  items: Item[];
}

/** A page of a list that is asked for by `offset` and `limit`. */
export interface OffsetPage<Item> extends ItemList<Item> {
  hasMore: boolean;
}

/** A page of a list that is asked for by page keys; the last page has no key forward, the first none backward. */
export interface KeyedPage<Item> extends ItemList<Item> {
  paginationKeyForward?: string | null;
  paginationKeyBackward?: string | null;
}

export const itemList = <Item>(item: Reading<Item>): Reading<ItemList<Item>> => record({ items: list(item) });

export const offsetPage = <Item>(item: Reading<Item>): Reading<OffsetPage<Item>> =>
  record({ items: list(item), hasMore: or(flag, false) });

export const keyedPage = <Item>(item: Reading<Item>): Reading<KeyedPage<Item>> =>
  record({
    items: list(item),
    paginationKeyForward: optional(orNull(cursor)),
    paginationKeyBackward: optional(orNull(cursor)),
  });
