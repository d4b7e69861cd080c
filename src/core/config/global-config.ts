import { buildConfig } from '@/platform/build-config';
import { changeFeatureFlags } from './feature-flags';

// Leave credentials out of `globalConfig`, because it is copied into the store, which all code can read.
const { APP_METRICA_API_KEY, AUTH_STATE, CLIENT_ID, CLIENT_SECRET, ...values } = buildConfig;

/** Everything that differs between builds of the app. A value that the build doesn't define is undefined. */
export const globalConfig = {
  ...values,
  /** Always undefined, because only other apps that share this code use this address. */
  MOBILE_WEB_APP_URL: undefined,
  FEATURE_FLAGS: changeFeatureFlags(buildConfig.FEATURE_FLAGS),
};

export type GlobalConfig = typeof globalConfig;
