import { useLayoutEffect, useReducer, useRef } from 'react';
import type { TextInput, TextInputChangeEvent, TextInputProps } from 'react-native';
import { findCaret, type Typed } from './find-caret';

/** The characters that the changed field inserts itself. Undefined unless its listener has called `keepCaret`. */
let requestedPattern: RegExp | undefined;

export const keepCaretAmong = (inserted: RegExp) => {
  requestedPattern = inserted;
};

/** The event of a change. Phones include the selection, although React Native's types don't. */
interface Change {
  text: string;
  selection?: { end: number };
}

/**
 * Returns the field's `onChange`, which restores the caret if the listener calls `keepCaret`. When a formatted text
 * replaces the typed one, phones move the caret to a wrong position. So move it back right after the text has changed,
 * before the next press.
 */
export const useRestoredCaret = ({ value, onChange }: Pick<TextInputProps, 'value' | 'onChange'>) => {
  const kept = useRef<Typed & { field: TextInput }>(undefined);
  // Renders the field even if its text hasn't changed, so that the phone shows that text instead of the typed one.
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
