import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

interface FittingStyles {
  /** Of what the text has to fit into. */
  frame?: StyleProp<ViewStyle>;
  text?: StyleProp<TextStyle>;
}

/** A phone shrinks a line by itself, with `adjustsFontSizeToFit`. */
export const shrinkToFit = (_line: string, _fontSize: number): FittingStyles => ({});
