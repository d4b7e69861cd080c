import type { TextStyle } from 'react-native';

export interface TextGradientProps {
  text: string;
  /** The colours at the top and at the bottom of the letters. */
  colors: readonly [string, string];
  style: Pick<TextStyle, 'fontSize' | 'fontWeight' | 'lineHeight'>;
}
