import { version } from '../../package.json';
import type { CalendarName } from '../world';
import type { Fault } from './faults';

interface Scenario {
  /** The description that `npm start -- --scenario` prints. */
  description: string;
  calendar: CalendarName;
  faults?: readonly Fault[];
  /**
   * The version that the simulated server reports as the latest version of the app. By default, this is the installed
   * version, so the app offers no update.
   */
  appVersion?: string;
}

const slowSearch: Fault = { path: '/api/*/search', delay: 1500, every: 4 };

const [major = 0, minor = 0] = version.split('.').map(Number);

export const scenarios = {
  full: {
    description: 'a busy Saturday: all sports, live and upcoming',
    calendar: 'full',
    faults: [slowSearch],
  },
  crowded: { description: 'more than 500 live matches', calendar: 'crowded' },
  cases: { description: 'one match of each kind that screens show differently', calendar: 'cases' },
  quiet: { description: 'a small football league', calendar: 'quiet' },
  empty: { description: 'no matches at all', calendar: 'empty' },
  'nothing-live': { description: 'the first match begins in half an hour', calendar: 'nothing-live' },
  'counters-fail': {
    description: 'the first request for the number of live matches fails',
    calendar: 'full',
    faults: [{ path: '/api/sports-counters/live', status: 503, code: 'SERVER_ERROR', times: 1 }],
  },
  update: {
    description: 'a newer version of the app is available',
    calendar: 'full',
    appVersion: `${major}.${minor + 1}.0`,
  },
  'forced-update': { description: 'the app is too old', calendar: 'full', appVersion: `${major + 1}.0.0` },
} as const satisfies Record<string, Scenario>;

export type ScenarioName = keyof typeof scenarios;

export const isScenario = (name: string): name is ScenarioName => Object.hasOwn(scenarios, name);

export const scenarioOf = (name: ScenarioName): Scenario & { appVersion: string } => ({
  appVersion: version,
  ...scenarios[name],
});
