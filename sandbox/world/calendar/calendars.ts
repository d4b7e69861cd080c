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
  /** No simulated match starts before this time. */
  begin: number;
}

/**
 * The start of the first match in `full` and `crowded`, two sets of simulated matches. This time never changes, so that
 * the simulated server creates the same matches after each restart.
 */
const LONG_AGO = Date.UTC(2020, 0, 1);

/**
 * The seed for random numbers in two sets of simulated matches, `cases` and `quiet`. With this seed, no match in
 * `quiet` has a goal, a half-time or suspended odds in the first five minutes of the simulation.
 */
const QUIET_SEED = 16_154;

/**
 * The sets of matches to simulate, by name. At each start of the simulation, `quiet` and `cases` contain the same
 * matches as before, so tests can refer to their teams and ids.
 */
export const calendars: Record<CalendarName, (options: WorldOptions) => Plan> = {
  full: ({ seed }) => ({ divisions: fullCalendar, seed, begin: LONG_AGO }),
  crowded: ({ seed }) => ({ divisions: crowdedCalendar, seed, begin: LONG_AGO }),
  'nothing-live': ({ seed, now }) => ({ divisions: fullCalendar, seed, begin: now + 30 * MINUTE }),
  cases: ({ now }) => ({ divisions: casesCalendar, seed: QUIET_SEED, begin: now - CASES_BEGIN * MINUTE }),
  quiet: ({ now }) => ({ divisions: quietCalendar, seed: QUIET_SEED, begin: now - 300 * MINUTE }),
  empty: ({ seed, now }) => ({ divisions: [], seed, begin: now }),
};
