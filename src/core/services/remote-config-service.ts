import { createToken } from '@/core/ioc';
import { namesOf } from '@/core/utils/names-of';
import { buildConfig } from '@/platform/build-config';

export const RemoteConfigKeys = namesOf(
  /** The latest version of the app, such as "1.4.9". */
  'AvailableVersion',
  'DownloadAppURL',
  /** The SHA-256 hash of the file at `DownloadAppURL`, in hexadecimal digits. */
  'DownloadAppDigest',
);
export type RemoteConfigKeys = keyof typeof RemoteConfigKeys;

/** The start of the app waits at most this long for the remote configuration. */
const TIMEOUT_MS = 3000;

/**
 * The remote configuration must come from an HTTPS address or, in browsers, from the app's own site. An attacker could
 * change an HTTP response, and with it the address from which the app downloads its updates. Development builds also
 * allow HTTP, for the simulated server in `sandbox/`.
 */
const isSafe = (address: string) =>
  /^(https:\/\/|\/(?!\/))/.test(address) || (!!buildConfig.DEVELOPMENT && address.startsWith('http://'));

const fetchRecord = async (address = ''): Promise<object> => {
  if (!isSafe(address)) return {};
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIMEOUT_MS);
  try {
    const response = await fetch(address, { signal: controller.signal });
    return response.ok ? Object(await response.json()) : {};
  } catch {
    return {};
  } finally {
    clearTimeout(timer);
  }
};

/** Provides values that can change without a new build of the app, such as the number of the latest version. */
export class RemoteConfigService {
  #loading?: Promise<void>;
  #values: object = {};

  /** Loads the remote configuration once, even if called several times. Never throws an error. */
  init = () => {
    this.#loading ??= fetchRecord(buildConfig.REMOTE_CONFIG_URL).then((values) => {
      this.#values = values;
    });
    return this.#loading;
  };

  getValue = (key: RemoteConfigKeys): string | undefined => {
    const value: unknown = Reflect.get(this.#values, key);
    return typeof value === 'string' ? value : undefined;
  };
}

export const IRemoteConfigServiceTid = createToken<RemoteConfigService>('IRemoteConfigService');
