/** Numbers from 0 to 1, the same for the same seed. */
export const createRoll = (seed: number) => {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
};

export const createDice = (seed: number) => {
  const roll = createRoll(seed);
  return <Side>(sides: Iterable<Side>) => {
    const all = [...sides];
    return all[Math.floor(roll() * all.length)] as Side;
  };
};
