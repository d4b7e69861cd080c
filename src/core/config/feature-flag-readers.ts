import { select } from '@/core/store/effects';
import { getGlobalConfig } from './core-configuration';
import {
  EFeatureFlags,
  type FeatureFlagName,
  type FeatureFlags,
  getIsFeatureFlagEnabled,
} from './feature-flags';
import { selectFeatureFlags } from './slice';

/** @kept For screens and functions: the built-in table. */
export const isFeatureFlagEnabled = (featureFlagName: FeatureFlagName) =>
  getIsFeatureFlagEnabled({ featureFlags: getGlobalConfig().FEATURE_FLAGS, featureFlagName });

/** For workflows: the slice's table, where all is off until the configuration has arrived. */
export function* isFeatureFlagEnabledSaga(
  featureFlagName: FeatureFlagName,
): Generator<unknown, boolean, FeatureFlags> {
  const featureFlags = yield* select(selectFeatureFlags);
  return getIsFeatureFlagEnabled({ featureFlags, featureFlagName });
}

export const isSSEProbabilitiesUpdateOptimizationEnabled = () =>
  isFeatureFlagEnabledSaga(EFeatureFlags.SSE_PROBABILITIES_UPDATE_OPTIMIZED);
