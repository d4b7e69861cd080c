import type { ViewStyle } from 'react-native';

/**
 * Pass this style to elements that handle horizontal drags. In browsers, it prevents horizontal scrolling, which would
 * interrupt the drag. It is empty here, because phones don't need it.
 */
export const verticalScrollOnly: ViewStyle = {};

/** Like `verticalScrollOnly`, but for rows inside an element that handles vertical drags. */
export const horizontalScrollOnly: ViewStyle = {};
