import type { ScrollViewProps } from 'react-native';

/**
 * Browsers tell of each frame, and the list draws itself anew for each row that comes or goes. Told of every third
 * frame only, it does so for several rows at once.
 */
export const calmScrolling: Pick<ScrollViewProps, 'scrollEventThrottle'> = { scrollEventThrottle: 45 };
