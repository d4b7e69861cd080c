import { buildConfig } from '../build-config';

/** Adds the address of the bookmaker's mobile web site, which the server expects in requests of signed-in users. */
export const setReferer = (headers: { set(name: string, value: string): unknown }) => {
  if (buildConfig.REFERER_URL) headers.set('Referer', buildConfig.REFERER_URL);
};
