import type { AxiosRequestConfig } from 'axios';

const JSON_MIME = /^(application\/json|[^;/ \t]+\/[^;/ \t]+[+]json)[ \t]*(;.*)?$/i;

/** Settings for all requests of an API class, such as `EventsApi`. */
export class Configuration {
  /** Must not end in a slash, because paths are appended to it as text. */
  readonly basePath?: string;
  /** Axios options for every request. The options of a single call replace them. */
  readonly baseOptions?: AxiosRequestConfig;

  constructor({ basePath, baseOptions }: { basePath?: string; baseOptions?: AxiosRequestConfig } = {}) {
    this.basePath = basePath;
    this.baseOptions = baseOptions;
  }

  isJsonMime(mime: string) {
    return JSON_MIME.test(mime) || mime.toLowerCase() === 'application/json-patch+json';
  }
}
