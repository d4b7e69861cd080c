import { openEventSource } from '@/platform/event-source';
import { ApiBuilder } from './api-builder';
import type { GlobalConfig } from './global-config';

export class SSEBuilder {
  static instance?: SSEBuilder;

  constructor(readonly createInstance: typeof openEventSource) {}

  static getInstance(createInstance: typeof openEventSource) {
    SSEBuilder.instance ??= new SSEBuilder(createInstance);
    return SSEBuilder.instance;
  }
}

/**
 * The names of outcomes are created from Mustache templates. Such a template can apply a function of this type to a
 * part of its text. The function receives this part, and another function that renders it.
 */
type SectionFunction = (text: string, render: (text: string) => string) => string;

/**
 * Functions that the Mustache templates for outcome names can call, in addition to the built-in ones. A function with
 * the name of a built-in one replaces it.
 */
export class CustomMustacheFunctionsBuilder {
  constructor(readonly customFunctions?: Record<string, () => SectionFunction>) {}
}

interface CoreOptions {
  apiBuilder?: ApiBuilder;
  sseBuilder?: SSEBuilder;
  customMustacheFunctionsBuilder?: CustomMustacheFunctionsBuilder;
  appConfig?: GlobalConfig;
}

/** The app's configuration, such as the address of the betting server. Created once, when the app starts. */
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

/** Returns the configuration that was passed to `CoreConfiguration.init`. */
export const getGlobalConfig = () => {
  const { appConfig } = CoreConfiguration.getInstance();
  if (!appConfig) throw new Error('Couldnt find application config');
  return appConfig;
};

export const getApiUrl = () => CoreConfiguration.getInstance().apiUrl || (getGlobalConfig().API_URL ?? '');
