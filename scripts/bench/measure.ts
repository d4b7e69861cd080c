const ROUNDS = 60;
const ROUND_MS = 8;

export interface Row {
  name: string;
  measure(): number | Promise<number>;
  limit: number;
}

const timeOnce = (action: () => unknown) => {
  const start = performance.now();
  let count = 0;
  while (performance.now() - start < ROUND_MS) {
    action();
    count++;
  }
  return (performance.now() - start) / count;
};

/**
 * Returns how many times longer `subject` takes than `base`. Both run alternately, many times. Only the shortest times
 * count, because other programs may slow both down.
 */
export const compareCosts = (subject: () => unknown, base: () => unknown): number => {
  let [bestSubject, bestBase] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let round = 0; round < ROUNDS; round++) {
    bestSubject = Math.min(bestSubject, timeOnce(subject));
    bestBase = Math.min(bestBase, timeOnce(base));
  }
  return bestSubject / bestBase;
};
