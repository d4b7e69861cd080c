import { getGlobalConfig } from './core-configuration';

/**
 * @kept Not used by this app, but by code that it shares with a separate web client. False means that the code runs in
 * this app, even if the app is open in a browser.
 */
export const isBrowser = false;
/**
 * @kept Not used by this app, but by code that it shares with a separate web client. True means that the code runs in
 * this app, and not in the web client.
 */
export const isReactNative = true;

export const ENV = { SANDBOX: 'sandbox', STAGE: 'stage', PROD: 'prod', NONE: 'none' } as const;
export type ENV = (typeof ENV)[keyof typeof ENV];

/**
 * @kept Not used by this app, but by a separate web client. Returns which server the app uses, for example the
 * production server.
 */
export const getEnv = (): ENV => {
  const address = getGlobalConfig().API_URL;
  if (!address) return ENV.NONE;
  if (address.includes(ENV.SANDBOX)) return ENV.SANDBOX;
  return address.includes(ENV.STAGE) ? ENV.STAGE : ENV.PROD;
};
