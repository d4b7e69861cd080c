import type { EventProbabilities } from '@/api/models/odds';

/** Kept beside the odds, whose own time not every server tells. */
export interface OddsAge {
  /** The moment that they are sure to be no older than: an answer was asked for then, a message came. */
  knownSince: number;
  /** By the device's clock. */
  arrivedAt: number;
}

export interface AgedOdds extends OddsAge {
  probabilities: EventProbabilities;
}

let moments = 0;

/** Tells what came first where the server doesn't. Counted, as the device's clock may be set back. */
export const nextMoment = () => ++moments;

/** For odds that have come just now. */
export const createAge = (moment: number): OddsAge => ({ knownSince: moment, arrivedAt: Date.now() });

/** In milliseconds. What was asked for since, and is still older then, comes from a server whose clock was set back. */
const LONGEST_DELAY = 10_000;

/** Answers and streams overtake each other: what is older than the stored odds says nothing new. */
export const isLate = (stored: AgedOdds, fresh: EventProbabilities, moment: number) => {
  const before = stored.probabilities.timestamp;
  if (before === undefined || fresh.timestamp === undefined) return moment < stored.knownSince;
  const isRecent = Date.now() - stored.arrivedAt < LONGEST_DELAY;
  return fresh.timestamp < before && (isRecent || moment < stored.knownSince);
};
