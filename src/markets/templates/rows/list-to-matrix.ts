/** Splits a list into rows of `size` items. The last row may be shorter. */
export const listToMatrix = <Item>(items: readonly Item[], size: number): Item[][] => {
  const rows: Item[][] = [];
  for (let start = 0; start < items.length; start += size) rows.push(items.slice(start, start + size));
  return rows;
};
