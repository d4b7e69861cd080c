import type { Ref } from 'react';
import {
  type TextInputProps,
  type TextProps,
  TextInput as UnlimitedInput,
  Text as UnlimitedText,
  useWindowDimensions,
} from 'react-native';

/** Users choose how large their phone writes. Larger than this, text has no room in rows and buttons. */
const GREATEST_SCALE = 1.3;

/** For texts of another kind: `<Animated.Text {...textLimit}>`. */
export const textLimit = { maxFontSizeMultiplier: GREATEST_SCALE };

/** For small texts side by side: any larger, one would lose its end. */
export const narrowTextLimit = { maxFontSizeMultiplier: 1.1 };

export const Text = (props: TextProps) => <UnlimitedText {...textLimit} {...props} />;

export type TextInput = UnlimitedInput;
export const TextInput = (props: TextInputProps & { ref?: Ref<TextInput> }) => (
  <UnlimitedInput {...textLimit} {...props} />
);

/** For what has to grow along with the text. */
export const useTextScale = () => Math.min(useWindowDimensions().fontScale, GREATEST_SCALE);
