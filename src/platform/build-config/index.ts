import Constants from 'expo-constants';
import { adjustSlashes } from './adjust-slashes';
import { pageValues } from './page-values';
import { placeOnServer } from './server-paths';
import type { BuildValues } from './types';

export type { BuildKey } from './types';

/**
 * The settings with which the app was built, such as the server's address. In browsers, settings in the web page
 * replace them. Missing ones are undefined.
 */
export const buildConfig: BuildValues = adjustSlashes({
  ...placeOnServer(Constants.expoConfig?.extra?.build),
  ...pageValues,
});
