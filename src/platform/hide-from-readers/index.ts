import type { ViewProps } from 'react-native';

/**
 * For what is drawn under something else: screen readers pass it by, and in a browser the keyboard too. A phone would
 * leave out the view while it hides nothing, and take all that is in it down and up again at each change.
 */
export const hideFromReaders = (isCovered: boolean): ViewProps => ({
  'aria-hidden': isCovered,
  collapsable: false,
});
