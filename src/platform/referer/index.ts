import { buildConfig } from '../build-config';

/** The server expects the signed-in user's requests to name the mobile web client. */
export const setReferer = (headers: { set(name: string, value: string): unknown }) => {
  if (buildConfig.REFERER_URL) headers.set('Referer', buildConfig.REFERER_URL);
};
