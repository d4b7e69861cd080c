import type { ViewProps } from 'react-native';

/**
 * Hides covered content from screen readers, and in browsers from the keyboard too. `collapsable` stays false, because
 * phones would otherwise create all content again when the value changes.
 */
export const hideFromScreenReaders = (isCovered: boolean): ViewProps => ({
  'aria-hidden': isCovered,
  collapsable: false,
});
