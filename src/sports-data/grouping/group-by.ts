interface Group<Key, Item> {
  key: Key;
  first: Item;
  items: Item[];
}

/** Groups the items by key. The groups are in the order in which their keys first appear. */
export const groupBy = <Key, Item>(items: readonly Item[], getKey: (item: Item) => Key) => {
  const groups = new Map<Key, Group<Key, Item>>();
  for (const item of items) {
    const key = getKey(item);
    const group = groups.get(key);
    if (group) group.items.push(item);
    else groups.set(key, { key, first: item, items: [item] });
  }
  return [...groups.values()];
};

/**
 * @kept Not used by this app, but by other apps that share this code. Groups items by id. The group with the smallest
 * id comes first.
 */
export const groupById = <Item>(items: readonly Item[], getId: (item: Item) => number) =>
  groupBy(items, getId).sort((one, other) => one.key - other.key);
