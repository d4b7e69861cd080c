import type { ViewStyle } from 'react-native';

/**
 * A style for lists whose upper part is covered, for example by a header. When a row gets the focus, browsers then
 * scroll it into the lower half of the list, where it is visible.
 */
export const focusInLowerHalf: ViewStyle = {};

/**
 * Call this before something covers the focused element. Returns a function that restores the focus in browsers. Phones
 * do this themselves.
 */
export const rememberFocus = () => () => {};
