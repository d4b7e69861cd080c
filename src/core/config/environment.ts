import { getGlobalConfig } from './core-configuration';

/**
 * @kept Shared code asks these. In a browser too the app goes the phone's way: the web client is another program.
 */
export const isBrowser = false;
/** @kept */
export const isReactNative = true;

export const ENV = { SANDBOX: 'sandbox', STAGE: 'stage', PROD: 'prod', NONE: 'none' } as const;
export type ENV = (typeof ENV)[keyof typeof ENV];

/** @kept The environment that the server's address belongs to. */
export const getEnv = (): ENV => {
  const address = getGlobalConfig().API_URL;
  if (!address) return ENV.NONE;
  if (address.includes(ENV.SANDBOX)) return ENV.SANDBOX;
  return address.includes(ENV.STAGE) ? ENV.STAGE : ENV.PROD;
};
