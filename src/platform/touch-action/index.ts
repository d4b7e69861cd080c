import type { ViewStyle } from 'react-native';

/** For what follows sideways drags. A browser would take them for its own, and tell of them late and out of order. */
export const uprightDragsOnly: ViewStyle = {};
