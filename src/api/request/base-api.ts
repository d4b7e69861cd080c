import axios, { type AxiosInstance } from 'axios';
import type { Configuration } from './configuration';

/**
 * The path of the betting server's interface if no address is configured. Browsers then use the server from which they
 * loaded the app.
 */
const BASE_PATH = '/api';

/** The base of all API classes, such as `EventsApi`. Stores the server's address and the HTTP client. */
export class BaseAPI {
  readonly basePath: string;

  constructor(
    readonly configuration?: Configuration,
    basePath = BASE_PATH,
    readonly httpClient: AxiosInstance = axios,
  ) {
    this.basePath = configuration?.basePath || basePath;
  }
}

export interface ApiClass<Api extends BaseAPI> {
  new (...parameters: ConstructorParameters<typeof BaseAPI>): Api;
  /** Whether browsers send cookies with the requests, even if the server has another address than the app. */
  readonly withCredentials: boolean;
  /** Whether all callers of `ApiManager.getApi` get the same instance. */
  readonly isShared: boolean;
}
