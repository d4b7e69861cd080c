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

/**
 * Returns "https://" or "wss://" if a configuration value must be an address. This is the case if its `example` begins
 * in this way.
 */
const getScheme = ({ example = '' }: KeyDescription) => /^(https|wss):\/\//.exec(example)?.[0];

const RELEASES = {
  browsers: {
    accepts: /^(https?:\/\/|\/)/,
    rule: 'must begin with "https://", or with "/" for a path of the page\'s own server',
  },
  // Phones refuse connections without encryption. Addresses of an app, such as app://signed-in, would open outside the
  // web view, so that the app wouldn't notice the end of a log-in.
  phones: {
    accepts: /^https:\/\//i,
    rule: 'must begin with "https://". Paths such as "/api" need a SERVER_URL that does',
  },
};

/** Texts that releases accept for certain addresses, although they don't follow the rules in `RELEASES`. */
const EXCEPTIONS: Partial<Record<BuildKey, RegExp>> = {
  // The app sends this text in a header, and the betting server decides which text it expects.
  REFERER_URL: /./,
  // The script of the games may expect only the name of the server.
  BETGAMES_SERVER: /^[^:/]+$/,
  // Phones don't connect to this site. The captcha only checks whether its key is valid for it.
  CAPTCHA_URL: /^http:/,
  // If SERVER_URL is missing, phones load this path from CAPTCHA_URL.
  CAPTCHA_SCRIPT_URL: /^\//,
};

const listProblems = (releaseFor: keyof typeof RELEASES, values: BuildValues) => {
  const { accepts, rule } = RELEASES[releaseFor];
  const server = releaseFor === 'phones' ? (values.SERVER_URL ?? '') : '';
  return descriptions.flatMap(([key, description]) => {
    const value = values[key];
    if (value && description.choices && !description.choices.includes(value)) {
      return `${key} is "${value}", but must be ${description.about}.`;
    }
    if (value && key === 'DEVELOPMENT' && releaseFor === 'phones') {
      return 'DEVELOPMENT must be empty. Otherwise, all users would see the gallery of components.';
    }
    if (!value && !description.required) return [];
    if (!value) return `${key} is missing. ${description.about}. Example: ${description.example}`;
    const scheme = getScheme(description);
    const address = value.startsWith('/') ? server + value : value;
    // The rules for "http://" and "https://" also apply to the web sockets "ws://" and "wss://".
    const comparable = scheme === 'wss://' ? address.replace(/^ws/, 'http') : address;
    if (!scheme || accepts.test(comparable) || EXCEPTIONS[key]?.test(address)) return [];
    return `${key} is "${value}", but ${rule.replace('https://', scheme)}.`;
  });
};

/**
 * Returns the build values for app.config.ts. If the environment variable `RELEASE_FOR` is "browsers" or "phones", the
 * build is a release: it gets none of the simulated server's values, and fails with a list of all values that are
 * missing or wrong. All other builds work with the simulated server, without any settings.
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
