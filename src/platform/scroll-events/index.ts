import type { ScrollViewProps } from 'react-native';

/**
 * Pass this to a long list to reduce its scroll events in browsers. It is empty here, because phones don't need it.
 * Don't use it if other elements, such as a sticky title, move along with the list.
 */
export const fewerScrollEvents: Pick<ScrollViewProps, 'scrollEventThrottle'> = {};
