import type { ComponentType } from 'react';
import { globalConfig } from '@/core/config';

/** The same control over either source of results. The flag is read at each drawing. */
export const byEndpoint = <Props extends object>(
  Older: ComponentType<Props>,
  Newer: ComponentType<Props>,
) => {
  const ByEndpoint = (props: Props) =>
    globalConfig.FEATURE_FLAGS.NEW_RESULTS_ENDPOINT ? <Newer {...props} /> : <Older {...props} />;
  return ByEndpoint;
};
