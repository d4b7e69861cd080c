import type { ScrollViewProps } from 'react-native';

/**
 * Reports only every third frame of scrolling. The list then updates several rows at once instead of rendering for each
 * row that appears.
 */
export const fewerScrollEvents: Pick<ScrollViewProps, 'scrollEventThrottle'> = { scrollEventThrottle: 45 };
