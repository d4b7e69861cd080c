type Key = string | number;

export const toIdsArray = <Item, Name extends keyof Item = 'id' & keyof Item>(
  items: readonly Item[],
  key = 'id' as Name,
): Item[Name][] => items.map((item) => item[key]);

/**
 * Returns an object that contains the items by their keys. If two items have the same key, it contains the later one.
 */
export const toIdsMap = <Item>(
  items: readonly Item[],
  key: keyof Item = 'id' as keyof Item,
): Record<string, Item> => Object.fromEntries(items.map((item) => [String(item[key]), item]));

/** Returns the items with these ids, in the order of the ids. Skips ids without an item. */
export const getValues = <Item>(ids: readonly Key[], record?: Record<Key, Item | undefined>): Item[] =>
  record ? ids.flatMap((id) => record[id] || []) : [];
