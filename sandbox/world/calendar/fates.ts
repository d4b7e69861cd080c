import type { EventStatus } from '../types';

const MINUTE = 60_000;

/**
 * What is unusual about a simulated match. Betting on a "halted" match stops at its start, an "interrupted" match stops
 * after 30 minutes, and a "closed" one ends with the status `EVENT_CLOSED` instead of `EVENT_ENDED`. An "unsure" match
 * gets the status of live matches five minutes before its start.
 */
export type Fate = 'unsure' | 'postponed' | 'halted' | 'interrupted' | 'cancelled' | 'closed' | 'retired';

/** Some simulated matches are interrupted by a storm, after this much playing time. */
export const PLAYED_BEFORE_STORM = 30 * MINUTE;

/** A postponed or interrupted match stays in the app's lists of matches until this long after its planned start. */
const REMEMBERED = 160 * MINUTE;

/** Whether a match with this fate, such as "postponed", starts at all. */
export const isPlayed = (fate: Fate | undefined) =>
  fate !== 'postponed' && fate !== 'cancelled' && fate !== 'retired';

/**
 * Returns the status of a match that isn't played normally, such as a postponed one, or undefined while it has its
 * usual status. `played` is the time in milliseconds since the planned start.
 */
export function fatedStatus(fate: Fate | undefined, played: number): EventStatus | undefined {
  switch (fate) {
    case 'unsure':
      // The match gets "EVENT_TRADING", the status of live matches, five minutes before it starts. The app must notice
      // the start although the status doesn't change then.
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
