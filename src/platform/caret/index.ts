import type { TextInputChangeEvent } from 'react-native';

/**
 * For the change of a field that shows its text regrouped: the caret stays at the character where it was. `_inserted`
 * matches what the field puts in by itself, spaces if nothing else is told.
 */
export const keepCaret = (_: TextInputChangeEvent, _inserted?: RegExp) => {
  // Phones see to it themselves.
};
