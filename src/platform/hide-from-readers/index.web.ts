import type { ViewProps } from 'react-native';

export const hideFromScreenReaders = (isCovered: boolean): ViewProps & { inert: boolean } => ({
  'aria-hidden': isCovered,
  inert: isCovered,
});
