type Key = string | number;

export const toIdsArray = <Item, Name extends keyof Item = 'id' & keyof Item>(
  items: readonly Item[],
  key = 'id' as Name,
): Item[Name][] => items.map((item) => item[key]);

/** Of two items with one key the later wins. */
export const toIdsMap = <Item>(
  items: readonly Item[],
  key: keyof Item = 'id' as keyof Item,
): Record<string, Item> => Object.fromEntries(items.map((item) => [String(item[key]), item]));

/** The records under the ids, in the order of the ids, without those that are missing. */
export const getValues = <Item>(ids: readonly Key[], record?: Record<Key, Item | undefined>): Item[] =>
  record ? ids.flatMap((id) => record[id] || []) : [];
