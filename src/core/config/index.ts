export { isAndroid, isIOS } from '@/platform/operating-system';
export { ApiBuilder } from './api-builder';
export {
  CoreConfiguration,
  CustomMustacheFunctionsBuilder,
  getApiUrl,
  getGlobalConfig,
  SSEBuilder,
} from './core-configuration';
export { EClientTypes } from './default-config';
export { EMPTY_ARRAY } from './empty-array';
export { ENV, getEnv, isBrowser, isReactNative } from './environment';
export {
  isFeatureFlagEnabled,
  isFeatureFlagEnabledSaga,
  isSSEProbabilitiesUpdateOptimizationEnabled,
} from './feature-flag-readers';
export {
  EFeatureFlags,
  type FeatureFlagName,
  type FeatureFlags,
  getIsFeatureFlagEnabled,
} from './feature-flags';
export { globalConfig } from './global-config';
export * from './slice';
