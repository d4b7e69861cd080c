import type { Ref } from 'react';
import type { Insets, PressableProps, View } from 'react-native';

export interface PressAreaProps extends Omit<PressableProps, 'hitSlop'> {
  ref?: Ref<View>;
  hitSlop?: Insets;
  /** A press leaves the focus, and so the keyboard, where it is. */
  keepsFocus?: boolean;
  /** For fields among which the press itself chooses: they get neither the focus from it nor the caret. */
  coversFields?: boolean;
}
