import type { Ref } from 'react';
import type { Insets, PressableProps, View } from 'react-native';

export interface PressAreaProps extends Omit<PressableProps, 'hitSlop'> {
  ref?: Ref<View>;
  hitSlop?: Insets;
  /** A press doesn't move the focus, so the keyboard stays open. */
  keepsFocus?: boolean;
  /**
   * For an area that contains text fields and chooses one of them itself. A press then neither focuses a field nor
   * moves its caret.
   */
  coversFields?: boolean;
}
