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
