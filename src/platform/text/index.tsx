import type { Ref } from 'react';
import {
  PixelRatio,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextProps,
  type TextStyle,
  TextInput as UnlimitedInput,
  Text as UnlimitedText,
  useWindowDimensions,
} from 'react-native';
import { useKeptCaret } from '../caret/useKeptCaret';

/** Users choose how large their phone writes. Larger than this, text has no room in rows and buttons. */
const GREATEST_SCALE = 1.3;

/** For texts of another kind: `<Animated.Text {...textLimit} style={limitLines(style)}>`. */
export const textLimit = { maxFontSizeMultiplier: GREATEST_SCALE };

/** For small texts side by side: any larger, one would lose its end. */
export const narrowTextLimit = { maxFontSizeMultiplier: 1.1 };

/** Android limits the letters only: the lines that they stand in would grow on, out of rows and buttons. */
export const limitLines = (style: StyleProp<TextStyle>, greatestScale = GREATEST_SCALE): typeof style => {
  const excess = PixelRatio.getFontScale() / greatestScale;
  if (Platform.OS !== 'android' || excess <= 1) return style;
  const { lineHeight } = StyleSheet.flatten(style) ?? {};
  return lineHeight ? [style, { lineHeight: lineHeight / excess }] : style;
};

export const Text = ({ style, ...props }: TextProps) => (
  <UnlimitedText
    {...textLimit}
    {...props}
    style={limitLines(style, props.maxFontSizeMultiplier ?? undefined)}
  />
);

export type TextInput = UnlimitedInput;
export const TextInput = (props: TextInputProps & { ref?: Ref<TextInput> }) => (
  <UnlimitedInput {...textLimit} {...props} onChange={useKeptCaret(props)} />
);

/** For what has to grow along with the text. */
export const useTextScale = () => Math.min(useWindowDimensions().fontScale, GREATEST_SCALE);
