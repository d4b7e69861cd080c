import { useLayoutEffect, useReducer, useRef } from 'react';
import type { TextInput, TextInputChangeEvent, TextInputProps } from 'react-native';
import { findCaret, type Typed } from './find-caret';

/**
 * The characters that a text field inserts itself, such as spaces in amounts. Set by `keepCaret` while the field's
 * `onChange` runs. Undefined if `onChange` hasn't called `keepCaret`.
 */
let requestedPattern: RegExp | undefined;

export const keepCaretAmong = (inserted: RegExp) => {
  requestedPattern = inserted;
};

/**
 * The part of a text field's change event that is needed here. Phones send `selection`, although React Native's types
 * don't include it.
 */
interface Change {
  text: string;
  selection?: { end: number };
}

/**
 * Returns the `onChange` for a text field. If the app replaces the typed text by a formatted one, phones move the caret
 * to a wrong position. This function moves it back, but only if the field's own `onChange` has called `keepCaret`.
 */
export const useRestoredCaret = ({ value, onChange }: Pick<TextInputProps, 'value' | 'onChange'>) => {
  const kept = useRef<Typed & { field: TextInput }>(undefined);
  // Re-renders the field even if its formatted text is the same as before. Otherwise, the phone would still show the
  // typed text.
  const [, rerender] = useReducer((count: number) => count + 1, 0);

  useLayoutEffect(() => {
    const typed = kept.current;
    kept.current = undefined;
    if (!typed || value === undefined || value === typed.text) return;
    const position = findCaret(value, typed);
    typed.field.setSelection(position, position);
  });

  return (event: TextInputChangeEvent) => {
    requestedPattern = undefined;
    onChange?.(event);
    const { text, selection }: Change = event.nativeEvent;
    if (!requestedPattern || !selection) return;
    const isDeletion = text.length < (value ?? '').length;
    const field = event.currentTarget as unknown as TextInput;
    kept.current = { text, caret: selection.end, inserted: requestedPattern, isDeletion, field };
    rerender();
  };
};
