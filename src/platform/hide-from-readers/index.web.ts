import type { ViewProps } from 'react-native';

export const hideFromReaders = (isCovered: boolean): ViewProps & { inert: boolean } => ({
  'aria-hidden': isCovered,
  inert: isCovered,
});
