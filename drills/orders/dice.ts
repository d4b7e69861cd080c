import { createRandom } from '../random';

/** Returns functions that make random choices. The same seed always leads to the same choices. */
export const createDice = (seed: number) => {
  // Multiply the seed, because similar seeds would start with similar random numbers.
  const random = createRandom(Math.imul(seed + 1, 2_654_435_761) >>> 0);
  const between = (min: number, max: number) => min + random() * (max - min);
  const isOneOutOf = (count: number) => random() * count < 1;
  /** Returns a random key of `weights`. A key with weight 4 is four times as likely as one with weight 1. */
  const choose = <Name extends string>(weights: Record<Name, number>) => {
    const entries = Object.entries(weights) as [Name, number][];
    const tickets = entries.flatMap(([name, weight]) => Array<Name>(weight).fill(name));
    return tickets[Math.floor(random() * tickets.length)] as Name;
  };
  return { between, isOneOutOf, choose };
};

export type Dice = ReturnType<typeof createDice>;
