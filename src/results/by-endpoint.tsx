import type { ComponentType } from 'react';
import { globalConfig } from '@/core/config';

/**
 * Combines two versions of a component that shows results. `Older` loads the results from "/event-results", and `Newer`
 * from "/v2/event-results". A feature flag selects the version at each render.
 */
export const byEndpoint = <Props extends object>(
  Older: ComponentType<Props>,
  Newer: ComponentType<Props>,
) => {
  const ByEndpoint = (props: Props) =>
    globalConfig.FEATURE_FLAGS.NEW_RESULTS_ENDPOINT ? <Newer {...props} /> : <Older {...props} />;
  return ByEndpoint;
};
