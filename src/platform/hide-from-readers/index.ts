import type { ViewProps } from 'react-native';

/**
 * Hides covered content from screen readers, and in browsers from the keyboard, too. `collapsable: false` makes phones
 * keep the views of the content when `isCovered` changes, instead of creating them again.
 */
export const hideFromScreenReaders = (isCovered: boolean): ViewProps => ({
  'aria-hidden': isCovered,
  collapsable: false,
});
