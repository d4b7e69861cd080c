import type { TextInputProps } from 'react-native';

export interface Selected {
  start: number;
  end: number;
}

/** The caret of a field whose text is typed on the app's own keyboard. */
export interface Caret {
  /** Returns the selected range, or undefined if the field isn't focused. */
  read(): Selected | undefined;
  /** Moves the caret. Does nothing if the field isn't focused. */
  put(position: number): void;
  /** Event handlers that keep track of the caret. Pass them to the `TextInput`. */
  props: Pick<TextInputProps, 'onPressIn' | 'onSelectionChange' | 'onFocus' | 'onBlur'>;
}
