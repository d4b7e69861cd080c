/** Returns a function that generates numbers from 0 to 1. The same seed always leads to the same numbers. */
export const createRandom = (seed: number) => {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
};

/** Returns a function that picks a random item. The same seed always leads to the same items. */
export const createPicker = (seed: number) => {
  const random = createRandom(seed);
  return <Item>(items: Iterable<Item>) => {
    const all = [...items];
    return all[Math.floor(random() * all.length)] as Item;
  };
};
