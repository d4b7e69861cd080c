import type { ScrollViewProps } from 'react-native';

/**
 * Add these properties to a long list to reduce its scroll events in browsers. Don't use them if something moves along
 * with the list.
 */
export const fewerScrollEvents: Pick<ScrollViewProps, 'scrollEventThrottle'> = {};
