import type { ViewStyle } from 'react-native';

/** For a list with something over its upper part. In a browser, what the keyboard reaches there would stay covered. */
export const focusInLowerHalf: ViewStyle = {};

/**
 * For as long as something lies over what had the focus. Gives what ends it: in a browser, the focus returns to its
 * place, or to the nearest that is left. Phones see to that themselves.
 */
export const holdFocusPlace = () => () => {};
