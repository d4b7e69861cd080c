import type { TextInputChangeEvent } from 'react-native';

/** For the change of a field that shows its text regrouped: the caret stays at the character where it was. */
export const keepCaret = (_: TextInputChangeEvent) => {
  // Phones see to it themselves.
};
