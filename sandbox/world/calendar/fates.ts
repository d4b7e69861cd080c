import type { EventStatus } from '../types';

const MINUTE = 60_000;

/** What can become of a match other than being played to its end, or `closed` after it. */
export type Fate = 'unsure' | 'postponed' | 'halted' | 'interrupted' | 'cancelled' | 'closed' | 'retired';

/** After so much play the storm comes. */
export const PLAYED_BEFORE_STORM = 30 * MINUTE;

/** A match that won't go on is told for so long, then it is off the lists. */
const REMEMBERED = 160 * MINUTE;

/** Neither starts nor has a score. */
export const isPlayed = (fate: Fate | undefined) =>
  fate !== 'postponed' && fate !== 'cancelled' && fate !== 'retired';

/** The status that a fate forces on a match so long after its start. Nothing while all is as usual. */
export function fatedStatus(fate: Fate | undefined, played: number): EventStatus | undefined {
  switch (fate) {
    case 'unsure':
      // Trading begins once the start is sure, so such a match goes live under the status it has.
      if (played < -5 * MINUTE) return 'EVENT_PLANNING';
      return played < 0 ? 'EVENT_TRADING' : undefined;
    case 'postponed':
      return played < REMEMBERED ? 'EVENT_POSTPONED' : 'EVENT_RETIRED';
    case 'halted':
      return played >= 0 && played < REMEMBERED ? 'EVENT_SUSPENDED' : undefined;
    case 'interrupted':
      if (played < PLAYED_BEFORE_STORM) return undefined;
      return played < REMEMBERED ? 'EVENT_INTERRUPTED' : 'EVENT_CANCELLED';
    case 'cancelled':
      return played >= 0 ? 'EVENT_CANCELLED' : undefined;
    case 'retired':
      return played >= 0 ? 'EVENT_RETIRED' : undefined;
  }
}

const overStatuses: readonly EventStatus[] = [
  'EVENT_CLOSED',
  'EVENT_ENDED',
  'EVENT_CANCELLED',
  'EVENT_RETIRED',
];

export const isOver = (status: EventStatus) => overStatuses.includes(status);

const bettingStatuses: readonly EventStatus[] = [
  'EVENT_PLANNING',
  'EVENT_OPEN',
  'EVENT_TRADING',
  'EVENT_SUSPENDED',
];

export const takesBets = (status: EventStatus) => bettingStatuses.includes(status);
