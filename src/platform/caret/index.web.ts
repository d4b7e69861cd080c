import { type RefObject, useState } from 'react';
import { findCaret } from './find-caret';
import type { Caret } from './types';

const SPACES = /\s/g;

const isDeletion = (event: unknown) =>
  event instanceof InputEvent && event.inputType === 'deleteContentBackward';

/** Keeps the caret at the same character when a field formats its text. Browsers would move the caret to the end. */
export const keepCaret = (
  { target, nativeEvent }: { target: unknown; nativeEvent?: unknown },
  inserted = SPACES,
) => {
  // Browsers don't report the caret in some types of fields, such as `email`.
  if (!(target instanceof HTMLInputElement) || target.selectionEnd === null) return;
  const { value: text, selectionEnd: caret } = target;
  const typed = { text, caret, inserted, isDeletion: isDeletion(nativeEvent) };
  // The app formats what the user types: "1200" becomes "1 200". Browsers then move the caret to the end, so move it
  // back afterwards.
  queueMicrotask(() => {
    const position = findCaret(target.value, typed);
    target.setSelectionRange(position, position);
  });
};

/** Controls the caret of a field whose text is typed on the app's own keyboard. */
export const useCaret = (input: RefObject<unknown>): Caret => {
  const getField = () => {
    const field = input.current;
    return field instanceof HTMLInputElement && field === document.activeElement ? field : undefined;
  };
  return useState(() => ({
    read: () => {
      const { selectionStart: start, selectionEnd: end } = getField() ?? {};
      return start == null || end == null ? undefined : { start, end };
    },
    // Do nothing if the field isn't focused, because Safari would focus it.
    put: (position: number) => getField()?.setSelectionRange(position, position),
    props: {},
  }))[0];
};
