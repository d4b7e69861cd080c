import type { ViewStyle } from 'react-native';

/**
 * A style for elements that follow horizontal drags. Without this, browsers try to scroll, and report the drag late and
 * incompletely.
 */
export const verticalScrollOnly: ViewStyle = {};
