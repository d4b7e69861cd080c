import type { ViewProps } from 'react-native';

/**
 * In browsers, screen readers say this name when the focus enters a group of buttons, such as the odds of one match.
 * Does nothing on phones, where screen readers usually read the visible title before the buttons. For buttons above the
 * title, use `nameInGroup`.
 */
export const nameGroup = (_name: string | undefined): ViewProps => ({});

/**
 * Returns the accessible name of a button whose visible text doesn't say to which group it belongs. Phones need this if
 * the button comes before the texts of its group.
 */
export const nameInGroup = (text: string, group: string): string | undefined => `${text}, ${group}`;
