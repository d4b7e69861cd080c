import type { ViewProps } from 'react-native';

/**
 * In browsers, screen readers say this name when the focus enters a group of buttons, such as the odds of one match.
 * Does nothing on phones, where screen readers read the visible title before the buttons.
 */
export const nameGroup = (_name: string | undefined): ViewProps => ({});
