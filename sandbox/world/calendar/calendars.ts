import type { CalendarName, WorldOptions } from '../types';
import type { Division } from './calendar';
import { CASES_BEGIN, casesCalendar } from './cases';
import { crowdedCalendar } from './crowded';
import { fullCalendar } from './full';
import { quietCalendar } from './quiet';

const MINUTE = 60_000;

interface Plan {
  divisions: readonly Division[];
  seed: number;
  /** The time from which the first matches are scheduled. */
  begin: number;
}

/** The large sets of matches begin at a fixed time, so that they are the same after a restart. */
const LONG_AGO = Date.UTC(2020, 0, 1);

/** A seed with which nothing happens in the first five minutes: no goal and no break. */
const QUIET_SEED = 16_154;

/**
 * The sets of matches to simulate, by name. `quiet` and `cases` don't depend on the seed or the start time, so tests
 * can name their matches.
 */
export const calendars: Record<CalendarName, (options: WorldOptions) => Plan> = {
  full: ({ seed }) => ({ divisions: fullCalendar, seed, begin: LONG_AGO }),
  crowded: ({ seed }) => ({ divisions: crowdedCalendar, seed, begin: LONG_AGO }),
  'nothing-live': ({ seed, now }) => ({ divisions: fullCalendar, seed, begin: now + 30 * MINUTE }),
  cases: ({ now }) => ({ divisions: casesCalendar, seed: QUIET_SEED, begin: now - CASES_BEGIN * MINUTE }),
  quiet: ({ now }) => ({ divisions: quietCalendar, seed: QUIET_SEED, begin: now - 300 * MINUTE }),
  empty: ({ seed, now }) => ({ divisions: [], seed, begin: now }),
};
