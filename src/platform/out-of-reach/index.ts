import type { ViewProps } from 'react-native';

/** For what is drawn under something else: screen readers pass it by, and in a browser the keyboard too. */
export const outOfReach = (isCovered: boolean): ViewProps => ({ 'aria-hidden': isCovered });
