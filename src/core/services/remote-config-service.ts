import { createToken } from '@/core/ioc';
import { namesOf } from '@/core/utils/names-of';
import { buildConfig } from '@/platform/build-config';

export const RemoteConfigKeys = namesOf(
  /** The latest version of the app: "1.4.9". */
  'AvailableVersion',
  'DownloadAppURL',
  /** SHA-256 of the package at that address, in hexadecimal digits. */
  'DownloadAppDigest',
);
export type RemoteConfigKeys = keyof typeof RemoteConfigKeys;

/** The start waits for the record, but does without it rather than for longer. */
const TIME_LIMIT = 3000;

/** Encrypted on its way, or from where the app itself came; in development, from the sandbox as it is. */
const isSafe = (address: string) =>
  /^(https:\/\/|\/(?!\/))/.test(address) || (!!buildConfig.DEVELOPMENT && address.startsWith('http://'));

const fetchRecord = async (address = ''): Promise<object> => {
  if (!isSafe(address)) return {};
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIME_LIMIT);
  try {
    const answer = await fetch(address, { signal: controller.signal });
    return answer.ok ? Object(await answer.json()) : {};
  } catch {
    return {};
  } finally {
    clearTimeout(timer);
  }
};

/** Values that can change without a new build of the app. */
export class RemoteConfigService {
  #loading?: Promise<void>;
  #values: object = {};

  /** Asks once a start, however often it is called, and never fails. */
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
