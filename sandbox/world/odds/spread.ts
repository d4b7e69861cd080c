/** A forecast for a number, such as the total of goals in a match. */
export interface Spread {
  mean: number;
  /** Returns the probability that the final number, such as the total of goals, is above `line`. */
  above(line: number): number;
}

export interface Bell {
  weight: number;
  mean: number;
  variance: number;
}

/** Returns the share of the normal distribution below `x`, accurate to three digits. */
function below(x: number): number {
  return 1 / (1 + Math.exp(-0.07056 * x ** 3 - 1.5976 * x));
}

export function bells(parts: readonly Bell[]): Spread {
  return {
    mean: parts.reduce((sum, { weight, mean }) => sum + weight * mean, 0),
    above: (line) =>
      parts.reduce(
        (sum, { weight, mean, variance }) => sum + weight * below((mean - line) / Math.sqrt(variance + 0.05)),
        0,
      ),
  };
}

/**
 * Describes a number that is still unknown, such as the total of goals. `weights[i]` is the probability that it will be
 * `first + i`.
 */
export function table(first: number, weights: readonly number[]): Spread {
  return {
    mean: weights.reduce((sum, weight, index) => sum + weight * (first + index), 0),
    above: (line) => {
      let sum = 0;
      for (let index = Math.max(0, Math.ceil(line - first)); index < weights.length; index += 1) {
        sum += weights[index] ?? 0;
      }
      return sum;
    },
  };
}
