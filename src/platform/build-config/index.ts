import Constants from 'expo-constants';
import { pageValues } from './page-values';
import { placeOnServer } from './server-paths';
import type { BuildValues } from './types';

export type { BuildKey } from './types';

/**
 * The named texts this build was given, and over them those of the page that it runs in. One that neither was given
 * is absent, never empty.
 */
export const buildConfig: BuildValues = {
  ...placeOnServer(Constants.expoConfig?.extra?.build),
  ...pageValues,
};
