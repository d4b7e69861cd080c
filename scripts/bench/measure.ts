const ROUNDS = 60;
const ROUND_MS = 8;

export interface Row {
  name: string;
  /** What is measured, and what its cost is compared with. */
  subject(): unknown;
  base(): unknown;
  /** The most that the subject may cost, with the base as 1. */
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

/** Both in turns, and of each the best round: what else the machine does meanwhile hits them alike. */
export const measureRatio = ({ subject, base }: Row): number => {
  let [bestSubject, bestBase] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let round = 0; round < ROUNDS; round++) {
    bestSubject = Math.min(bestSubject, timeOnce(subject));
    bestBase = Math.min(bestBase, timeOnce(base));
  }
  return bestSubject / bestBase;
};
