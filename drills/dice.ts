/** The same numbers for the same seed. */
export const createDice = (seed: number) => {
  let state = seed;
  return <Side>(sides: Iterable<Side>) => {
    const all = [...sides];
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return all[Math.floor((state / 2 ** 32) * all.length)] as Side;
  };
};
