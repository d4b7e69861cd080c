import type { TextInputProps } from 'react-native';

export interface Selected {
  start: number;
  end: number;
}

/** The caret of a field whose text is typed by keys of the app's own. */
export interface Caret {
  /** Nothing while the field has none. */
  read(): Selected | undefined;
  /** Does nothing while the field has none. */
  put(place: number): void;
  /** For the field. */
  props: Pick<TextInputProps, 'onPressIn' | 'onSelectionChange' | 'onBlur'>;
}
