import { asText, flag, list, optional, orNull, type Reading, record, withDefault } from '../records';

export interface ItemList<Item> {
  items: Item[];
}

/** One page of a list that is requested by `offset` and `limit`. */
export interface OffsetPage<Item> extends ItemList<Item> {
  hasMore: boolean;
}

/**
 * A page of a list. The app sends `paginationKeyForward` to the server to request the next page, and
 * `paginationKeyBackward` to request the previous one. A key is missing or null if there is no such page.
 */
export interface KeyedPage<Item> extends ItemList<Item> {
  paginationKeyForward?: string | null;
  paginationKeyBackward?: string | null;
}

export const itemList = <Item>(item: Reading<Item>): Reading<ItemList<Item>> => record({ items: list(item) });

export const offsetPage = <Item>(item: Reading<Item>): Reading<OffsetPage<Item>> =>
  record({ items: list(item), hasMore: withDefault(flag, false) });

export const keyedPage = <Item>(item: Reading<Item>): Reading<KeyedPage<Item>> =>
  record({
    items: list(item),
    paginationKeyForward: optional(orNull(asText)),
    paginationKeyBackward: optional(orNull(asText)),
  });
