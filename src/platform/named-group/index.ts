import type { ViewProps } from 'react-native';

/**
 * Names a group of controls, such as the odds of one match. In browsers, screen readers say the name when the focus
 * enters the group, so that controls with equal names can be told apart. On phones they read the text before the
 * controls instead.
 */
export const nameGroup = (_name: string | undefined): ViewProps => ({});
