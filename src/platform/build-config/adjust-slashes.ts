import type { BuildKey, BuildValues } from './types';

/** The app adds paths such as "/events" to these addresses. */
const FOLLOWED_BY_SLASH: BuildKey[] = ['API_URL', 'AUTH_SERVER_URL', 'CDN_URL', 'LIVECHAT_URL'];

/** Removes or adds the slash at the end of addresses, so that both ways of writing them work. */
export const adjustSlashes = (values: BuildValues): BuildValues => {
  const adjusted = { ...values };
  for (const key of FOLLOWED_BY_SLASH) {
    if (adjusted[key]) adjusted[key] = adjusted[key].replace(/\/+$/, '');
  }
  // The app adds paths such as "live/100/1" to this address.
  if (adjusted.WEB_URL) adjusted.WEB_URL = adjusted.WEB_URL.replace(/^([^?#]*[^/?#])$/, '$1/');
  return adjusted;
};
