import type { ViewStyle } from 'react-native';

/**
 * A style for lists whose upper part is covered, for example by a header. In browsers, a row that gets the focus is
 * then scrolled into the lower half of the list, where it is visible. On phones, the style is empty.
 */
export const focusInLowerHalf: ViewStyle = {};

/**
 * Call this before something covers the focused element. Returns a function that restores the focus in browsers. Phones
 * do this themselves.
 */
export const rememberFocus = () => () => {};
