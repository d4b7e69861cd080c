import type { ViewProps } from 'react-native';
import { isAndroid, isIOS } from '../operating-system';

/**
 * Props for a view whose texts belong together, such as a score of "2", ":" and "1". On phones, screen readers read them
 * as one item. Users of an external keyboard can't focus it. Android would move the texts out of the view,
 * unless `collapsable` is false. Older versions hide the view from TalkBack, unless it is important.
 */
export const readTogether: ViewProps = {
  ...(isIOS && { accessible: true, accessibilityRespondsToUserInteraction: false }),
  ...(isAndroid && { screenReaderFocusable: true, importantForAccessibility: 'yes', collapsable: false }),
};
