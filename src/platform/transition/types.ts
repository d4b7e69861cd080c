import type { PropsWithChildren } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

interface Pace {
  /** Milliseconds that a changed colour takes to come. */
  duration?: number;
  easing?: 'ease-in' | 'ease-out';
}

/** A plain view whose background changes gradually. */
export interface TransitionViewProps extends Pace {
  style: StyleProp<ViewStyle>;
}

/** A line of text whose colour changes gradually. */
export interface TransitionTextProps extends PropsWithChildren<Pace> {
  style: StyleProp<TextStyle>;
}
