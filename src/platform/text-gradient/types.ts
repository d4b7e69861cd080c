import type { TextStyle } from 'react-native';

export interface TextGradientProps {
  text: string;
  /** From the top to the bottom of the letters. */
  colors: readonly [string, string];
  style: Pick<TextStyle, 'fontSize' | 'fontWeight' | 'lineHeight'>;
}
