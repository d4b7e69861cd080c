import { ApiBuilder, CoreConfiguration, globalConfig, SSEBuilder } from '@/core/config';
import { buildConfig } from '@/platform/build-config';
import { openEventSource } from '@/platform/event-source';
import { httpClient } from './http-client';

export const coreConfig = {
  /** Sets up the HTTP client and the server's address. Throws if it is called twice or after the first request. */
  init: () =>
    CoreConfiguration.init({
      apiBuilder: ApiBuilder.create(httpClient, buildConfig.API_URL),
      sseBuilder: new SSEBuilder(openEventSource),
      appConfig: globalConfig,
    }),
};
