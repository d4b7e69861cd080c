import { createRoll } from '../dice';

/** The same numbers for the same seed. */
export const createDice = (seed: number) => {
  // Seeds that follow each other begin alike.
  const roll = createRoll(Math.imul(seed + 1, 2_654_435_761) >>> 0);
  const between = (least: number, most: number) => least + roll() * (most - least);
  const isOneIn = (sides: number) => roll() * sides < 1;
  /** By their weights. */
  const choose = <Side extends string>(sides: Record<Side, number>) => {
    const all = Object.entries(sides) as [Side, number][];
    const tickets = all.flatMap(([side, weight]) => Array<Side>(weight).fill(side));
    return tickets[Math.floor(roll() * tickets.length)] as Side;
  };
  return { between, isOneIn, choose };
};

export type Dice = ReturnType<typeof createDice>;
