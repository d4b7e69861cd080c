import { select } from '@/core/store/effects';
import { getGlobalConfig } from './core-configuration';
import {
  EFeatureFlags,
  type FeatureFlagName,
  type FeatureFlags,
  getIsFeatureFlagEnabled,
} from './feature-flags';
import { selectFeatureFlags } from './slice';

/** @kept Not used by this app, but by a separate web client. Reads a flag of `globalConfig` without the store. */
export const isFeatureFlagEnabled = (featureFlagName: FeatureFlagName) =>
  getIsFeatureFlagEnabled({ featureFlags: getGlobalConfig().FEATURE_FLAGS, featureFlagName });

/** Reads a flag in a workflow. All flags are off until the store has received `globalConfig`. */
export function* isFeatureFlagEnabledSaga(
  featureFlagName: FeatureFlagName,
): Generator<unknown, boolean, FeatureFlags> {
  const featureFlags = yield* select(selectFeatureFlags);
  return getIsFeatureFlagEnabled({ featureFlags, featureFlagName });
}

export const isSSEProbabilitiesUpdateOptimizationEnabled = () =>
  isFeatureFlagEnabledSaga(EFeatureFlags.SSE_PROBABILITIES_UPDATE_OPTIMIZED);
