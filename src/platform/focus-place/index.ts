import type { ViewStyle } from 'react-native';

/** For a list with something over its upper part. In a browser, what the keyboard reaches there would stay covered. */
export const focusInLowerHalf: ViewStyle = {};
