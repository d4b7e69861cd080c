import Constants from 'expo-constants';
import { adjustSlashes } from './adjust-slashes';
import { pageValues } from './page-values';
import { placeOnServer } from './server-paths';
import type { BuildValues } from './types';

export type { BuildKey } from './types';

/**
 * The build values. Values that the page contains replace those of the build. Missing values are undefined.
 */
export const buildConfig: BuildValues = adjustSlashes({
  ...placeOnServer(Constants.expoConfig?.extra?.build),
  ...pageValues,
});
