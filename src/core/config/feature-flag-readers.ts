import { select } from '@/core/store/effects';
import { getGlobalConfig } from './core-configuration';
import {
  EFeatureFlags,
  type FeatureFlagName,
  type FeatureFlags,
  getIsFeatureFlagEnabled,
} from './feature-flags';
import { selectFeatureFlags } from './slice';

/**
 * @kept Not used by this app, but by a separate web client. Reads a feature flag from the build's configuration instead
 * of the store.
 */
export const isFeatureFlagEnabled = (featureFlagName: FeatureFlagName) =>
  getIsFeatureFlagEnabled({ featureFlags: getGlobalConfig().FEATURE_FLAGS, featureFlagName });

/** Reads a feature flag in a workflow. All flags are off until the store has received the build's configuration. */
export function* isFeatureFlagEnabledSaga(
  featureFlagName: FeatureFlagName,
): Generator<unknown, boolean, FeatureFlags> {
  const featureFlags = yield* select(selectFeatureFlags);
  return getIsFeatureFlagEnabled({ featureFlags, featureFlagName });
}

export const isSSEProbabilitiesUpdateOptimizationEnabled = () =>
  isFeatureFlagEnabledSaga(EFeatureFlags.SSE_PROBABILITIES_UPDATE_OPTIMIZED);
