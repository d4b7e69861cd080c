import axios, { type AxiosInstance } from 'axios';
import type { Configuration } from './configuration';

/** The server on the developer's own computer: reached only when nobody has given an address. */
const BASE_PATH = 'http://localhost:4100/api';

/** What every resource class holds: where its requests go, and through which client. */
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

export type ApiClass<Api extends BaseAPI> = new (...parameters: ConstructorParameters<typeof BaseAPI>) => Api;
