import type { PropsWithChildren } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

interface Pace {
  /** How long a change of colour takes, in milliseconds. */
  duration?: number;
  easing?: 'ease-in' | 'ease-out';
}

/** A view whose background colour changes gradually. */
export interface TransitionViewProps extends Pace {
  style: StyleProp<ViewStyle>;
}

/** A text whose colour changes gradually. */
export interface TransitionTextProps extends PropsWithChildren<Pace> {
  style: StyleProp<TextStyle>;
  /** True if the text has little room. The phone's font size setting then enlarges it less. */
  isNarrow?: boolean;
}
