import axios, { type AxiosInstance } from 'axios';

type ResourceClass<Configuration, Api> = new (
  configuration: Configuration,
  basePath: undefined,
  httpClient: AxiosInstance,
) => Api;

/** Creates the API classes that request data from the server, such as `BetsApi`. All of them share one HTTP client. */
export class ApiBuilder {
  static instance?: ApiBuilder;

  constructor(
    readonly httpClient: AxiosInstance = axios,
    readonly apiUrl = '',
  ) {}

  static create(httpClient: AxiosInstance, apiUrl?: string) {
    if (ApiBuilder.instance) {
      throw new Error('ApiBuilder already initialized. Use ApiBuilder.getInstance() instead');
    }
    return ApiBuilder.getInstance(httpClient, apiUrl);
  }

  static getInstance(httpClient?: AxiosInstance, apiUrl?: string) {
    ApiBuilder.instance ??= new ApiBuilder(httpClient, apiUrl);
    return ApiBuilder.instance;
  }

  build<Configuration, Api>(Class: ResourceClass<Configuration, Api>, configuration: Configuration): Api {
    return new Class(configuration, undefined, this.httpClient);
  }
}
