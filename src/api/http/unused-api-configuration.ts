import { selectApiBasePath } from '@/core/config';
import { selectAccessToken } from '@/core/storage';
import type { RootState } from '@/core/store';
import { Configuration } from '../request/configuration';

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the settings for an API class such as
 * `EventsApi`: the server's address and, if `private` is true, the user's access token.
 */
export const selectApiConfiguration = (state: RootState, options: { private: boolean }) => {
  const token = options.private ? selectAccessToken(state) : undefined;
  return new Configuration({
    basePath: selectApiBasePath(state),
    baseOptions: token === undefined ? undefined : { headers: { Authorization: `Bearer ${token}` } },
  });
};
