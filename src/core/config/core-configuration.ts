import { openEventSource } from '@/platform/event-source';
import { ApiBuilder } from './api-builder';
import type { GlobalConfig } from './global-config';

/** Opens the update streams. */
export class SSEBuilder {
  static instance?: SSEBuilder;

  constructor(readonly createInstance: typeof openEventSource) {}

  static getInstance(createInstance: typeof openEventSource) {
    SSEBuilder.instance ??= new SSEBuilder(createInstance);
    return SSEBuilder.instance;
  }
}

/** Takes the raw text of a template's section, and what renders it. */
type SectionFunction = (text: string, render: (text: string) => string) => string;

/** Functions that the templates of outcome names may call, laid over the built-in ones. */
export class CustomMustacheFunctionsBuilder {
  constructor(readonly customFunctions?: Record<string, () => SectionFunction>) {}
}

interface CoreOptions {
  apiBuilder?: ApiBuilder;
  sseBuilder?: SSEBuilder;
  customMustacheFunctionsBuilder?: CustomMustacheFunctionsBuilder;
  appConfig?: GlobalConfig;
}

/** What the whole process needs to reach the betting server; filled once, at launch. */
export class CoreConfiguration {
  static instance?: CoreConfiguration;

  readonly apiBuilder: ApiBuilder;
  readonly sseBuilder: SSEBuilder;
  readonly customMustacheFunctionsBuilder: CustomMustacheFunctionsBuilder;
  readonly appConfig?: GlobalConfig;

  constructor(options: CoreOptions = {}) {
    this.apiBuilder = options.apiBuilder ?? ApiBuilder.getInstance();
    this.sseBuilder = options.sseBuilder ?? SSEBuilder.getInstance(openEventSource);
    this.customMustacheFunctionsBuilder =
      options.customMustacheFunctionsBuilder ?? new CustomMustacheFunctionsBuilder();
    this.appConfig = options.appConfig;
  }

  get apiUrl() {
    return this.apiBuilder.apiUrl;
  }

  static init(options: CoreOptions) {
    if (CoreConfiguration.instance) {
      throw new Error('CoreConfiguration already initialized. Use CoreConfiguration.getInstance() instead');
    }
    CoreConfiguration.instance = new CoreConfiguration(options);
  }

  static getInstance(options?: CoreOptions) {
    CoreConfiguration.instance ??= new CoreConfiguration(options);
    return CoreConfiguration.instance;
  }
}

/** The configuration that launch handed over. */
export const getGlobalConfig = () => {
  const { appConfig } = CoreConfiguration.getInstance();
  if (!appConfig) throw new Error('Couldnt find application config');
  return appConfig;
};

export const getApiUrl = () => CoreConfiguration.getInstance().apiUrl || (getGlobalConfig().API_URL ?? '');
