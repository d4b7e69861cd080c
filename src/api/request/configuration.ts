import type { AxiosRequestConfig } from 'axios';

const JSON_MIME = /^(application\/json|[^;/ \t]+\/[^;/ \t]+[+]json)[ \t]*(;.*)?$/i;

/** What a resource class is built with. */
export class Configuration {
  /** Joined in front of each path as text, so it doesn't end in a slash. */
  readonly basePath?: string;
  /** Laid under the options of every request. */
  readonly baseOptions?: AxiosRequestConfig;

  constructor({ basePath, baseOptions }: { basePath?: string; baseOptions?: AxiosRequestConfig } = {}) {
    this.basePath = basePath;
    this.baseOptions = baseOptions;
  }

  isJsonMime(mime: string) {
    return JSON_MIME.test(mime) || mime.toLowerCase() === 'application/json-patch+json';
  }
}
