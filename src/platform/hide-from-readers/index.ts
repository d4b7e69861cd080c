import type { ViewProps } from 'react-native';

/**
 * Hides content from screen readers while something else covers it, such as a dialog. In browsers, the keyboard can't
 * reach the content either. Without `collapsable: false`, phones would create the views of the content again whenever
 * `isCovered` changes.
 */
export const hideFromScreenReaders = (isCovered: boolean): ViewProps => ({
  'aria-hidden': isCovered,
  collapsable: false,
});
