import type { ComponentType } from 'react';
import { globalConfig } from '@/core/config';

/**
 * Combines the two versions of a component. The older one uses the server's older endpoint for results, the newer one
 * its successor. The feature flag is read at each render.
 */
export const byEndpoint = <Props extends object>(
  Older: ComponentType<Props>,
  Newer: ComponentType<Props>,
) => {
  const ByEndpoint = (props: Props) =>
    globalConfig.FEATURE_FLAGS.NEW_RESULTS_ENDPOINT ? <Newer {...props} /> : <Older {...props} />;
  return ByEndpoint;
};
