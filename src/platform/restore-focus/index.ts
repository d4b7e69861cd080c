import type { ViewStyle } from 'react-native';

/**
 * A style for lists whose upper part is covered. In browsers, this makes focused rows scroll into the lower half, where
 * they are visible.
 */
export const focusInLowerHalf: ViewStyle = {};

/**
 * Call this before something covers the focused element. Returns a function that restores the focus in browsers. Phones
 * do this themselves.
 */
export const rememberFocus = () => () => {};
