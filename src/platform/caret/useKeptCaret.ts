import { useLayoutEffect, useReducer, useRef } from 'react';
import type { TextInput, TextInputChangeEvent, TextInputProps } from 'react-native';
import { findPlace, type Typed } from './find-place';

/** What the listener that runs at this moment has asked for. */
let asked: RegExp | undefined;

export const keepCaretAmong = (inserted: RegExp) => {
  asked = inserted;
};

/** Phones tell it with each change. */
interface Change {
  text: string;
  selection?: { end: number };
}

/**
 * Gives the field's listener to changes. Where another text takes the place of the typed one, Android moves the caret
 * in proportion, and the next digit with it; iPhones leave it behind a gap that no press deletes. So the caret gets its
 * place right after the text, before another press can come.
 */
export const useKeptCaret = ({ value, onChange }: Pick<TextInputProps, 'value' | 'onChange'>) => {
  const kept = useRef<Typed & { field: TextInput }>(undefined);
  // Also a text that stays as it was is given to the phone again.
  const [, drawAnew] = useReducer((count: number) => count + 1, 0);

  useLayoutEffect(() => {
    const typed = kept.current;
    kept.current = undefined;
    if (!typed || value === undefined || value === typed.text) return;
    const place = findPlace(value, typed);
    typed.field.setSelection(place, place);
  });

  return (event: TextInputChangeEvent) => {
    asked = undefined;
    onChange?.(event);
    const { text, selection }: Change = event.nativeEvent;
    if (!asked || !selection) return;
    const isDeletion = text.length < (value ?? '').length;
    const field = event.currentTarget as unknown as TextInput;
    kept.current = { text, caret: selection.end, inserted: asked, isDeletion, field };
    drawAnew();
  };
};
