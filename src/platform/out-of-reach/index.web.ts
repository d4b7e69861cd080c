import type { ViewProps } from 'react-native';

export const outOfReach = (isCovered: boolean): ViewProps & { inert: boolean } => ({ inert: isCovered });
