// Only the scripts that build the app may import this file. If the app itself imported it, every release would contain
// the settings for the simulated server.

import keys from './keys.json';
import type { BuildKey, BuildValues } from './types';

interface KeyDescription {
  about: string;
  example?: string;
  /** True if a release can't be built without this value. */
  required?: boolean;
  /** The only values that a release accepts. */
  choices?: string[];
  /** The value of a setting, such as CLIENT_TYPE, if its environment variable is missing or empty. */
  default?: string;
  /**
   * The value of a setting, such as API_URL, if its environment variable isn't set and the app uses the simulated
   * betting server.
   */
  sandbox?: string;
}

const descriptions = Object.entries(keys) as [BuildKey, KeyDescription][];

/** Returns whether a configuration value must be an address. This is the case if its `example` is an address. */
const isAddress = ({ example }: KeyDescription) => !!example?.startsWith('https://');

const RELEASES = {
  browsers: {
    accepts: /^(https?:\/\/|\/)/,
    rule: 'must begin with "https://", or with "/" for a path of the page\'s own server',
  },
  // Accept all complete addresses except those with "http://", because phones refuse connections without encryption.
  // AUTH_REDIRECT_URL may be an address of the app, such as app://done.
  phones: {
    accepts: /^(?!http:)[a-z][a-z\d+.-]*:\/\//i,
    rule: 'must begin with "https://". Paths such as "/api" need a SERVER_URL that does',
  },
};

const listProblems = (releaseFor: keyof typeof RELEASES, values: BuildValues) => {
  const { accepts, rule } = RELEASES[releaseFor];
  const server = releaseFor === 'phones' ? (values.SERVER_URL ?? '') : '';
  return descriptions.flatMap(([key, description]) => {
    const value = values[key];
    if (value && description.choices && !description.choices.includes(value)) {
      return `${key} is "${value}", but must be ${description.about}.`;
    }
    if (!description.required) return [];
    if (!value) return `${key} is missing. ${description.about}. Example: ${description.example}`;
    const address = value.startsWith('/') ? server + value : value;
    return isAddress(description) && !accepts.test(address) ? `${key} is "${value}", but ${rule}.` : [];
  });
};

/**
 * Returns the build values for app.config.ts. If the environment variable `RELEASE_FOR` is "browsers" or "phones", the
 * build is a release: it gets none of the simulated server's values, and fails with a list of all required values that
 * are missing or wrong. All other builds work with the simulated server, without any settings.
 */
export const readBuildValues = (environment: Record<string, string | undefined>): BuildValues => {
  const releaseFor = environment.RELEASE_FOR;
  const values: BuildValues = {};
  for (const [key, { default: usual, sandbox }] of descriptions) {
    // An empty environment variable removes the value for the simulated server, but not the default value.
    const value = (environment[key] ?? (releaseFor ? undefined : sandbox)) || usual;
    if (value) values[key] = value;
  }
  if (!releaseFor) return values;

  if (releaseFor !== 'browsers' && releaseFor !== 'phones') {
    throw new Error(`RELEASE_FOR must be "browsers" or "phones", but is "${releaseFor}".`);
  }
  const problems = listProblems(releaseFor, values);
  if (problems.length === 0) return values;
  const error = new Error(`Set these values in the file .env:\n- ${problems.join('\n- ')}`);
  // Expo prints errors with this name without a stack trace.
  error.name = 'ConfigError';
  throw error;
};
