import type { ViewProps } from 'react-native';

export const outOfReach = (isCovered: boolean): ViewProps & { inert: boolean } => ({
  'aria-hidden': isCovered,
  inert: isCovered,
});
