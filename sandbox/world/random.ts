/** Computes a 32-bit hash of numbers, such as the id of a match. */
function mix(keys: readonly number[]): number {
  let hash = 0x9e3779b9;
  for (const key of keys) {
    hash = Math.imul(hash ^ (key | 0), 0x85ebca6b);
    hash ^= hash >>> 13;
    hash = Math.imul(hash ^ Math.floor(key / 2 ** 32), 0xc2b2ae35);
    hash ^= hash >>> 16;
  }
  return hash >>> 0;
}

/** Returns a random number from 0 up to 1. The same `keys`, such as a match's id, always lead to the same number. */
export function chance(...keys: number[]): number {
  return mix(keys) / 2 ** 32;
}

/** Returns a random number from -1 up to 1. The same `keys`, such as a match's id, always lead to the same number. */
export function sway(...keys: number[]): number {
  return chance(...keys) * 2 - 1;
}

/** A series of random numbers. The same `keys`, such as a match's id, always lead to the same series. */
export class Dice {
  private state: number;

  constructor(...keys: number[]) {
    this.state = mix(keys);
  }

  next(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let bits = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    bits = (bits + Math.imul(bits ^ (bits >>> 7), 61 | bits)) ^ bits;
    return ((bits ^ (bits >>> 14)) >>> 0) / 2 ** 32;
  }

  happens(probability: number): boolean {
    return this.next() < probability;
  }

  between(low: number, high: number): number {
    return low + this.next() * (high - low);
  }

  /** Returns a whole number between `low` and `high`, including both. */
  whole(low: number, high: number): number {
    return low + Math.floor(this.next() * (high - low + 1));
  }

  /**
   * Returns a random time until something happens again, such as a goal. `mean` is the average time between two goals.
   */
  wait(mean: number): number {
    return -Math.log(1 - this.next()) * mean;
  }

  shuffle<T>(items: readonly T[]): T[] {
    const order = items.map((item) => ({ item, rank: this.next() }));
    return order.sort((a, b) => a.rank - b.rank).map(({ item }) => item);
  }
}
