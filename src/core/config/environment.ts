import { getGlobalConfig } from './core-configuration';

/**
 * @kept Not used by this app, but by a separate web client, which shares this code and checks where it runs. Always
 * false in this app, even in a browser.
 */
export const isBrowser = false;
/**
 * @kept Not used by this app, but by a separate web client, which shares this code and checks where it runs. Always
 * true in this app.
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
