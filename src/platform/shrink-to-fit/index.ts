import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

interface FittingStyles {
  /** The style of the element that contains the text. */
  frame?: StyleProp<ViewStyle>;
  text?: StyleProp<TextStyle>;
}

/** Returns no styles on phones, because `adjustsFontSizeToFit` shrinks the text there. */
export const shrinkToFit = (_line: string, _fontSize: number): FittingStyles => ({});
