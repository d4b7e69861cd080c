import { type RefObject, useState } from 'react';
import { findPlace } from './find-place';
import type { Caret } from './types';

const SPACES = /\s/g;

const isDeletion = (event: unknown) =>
  event instanceof InputEvent && event.inputType === 'deleteContentBackward';

/** A browser would send the caret to the end, and so the next digit. */
export const keepCaret = (
  { target, nativeEvent }: { target: unknown; nativeEvent?: unknown },
  inserted = SPACES,
) => {
  // The caret of a field for e-mail addresses is the browser's own affair.
  if (!(target instanceof HTMLInputElement) || target.selectionEnd === null) return;
  const { value: text, selectionEnd: caret } = target;
  const typed = { text, caret, inserted, isDeletion: isDeletion(nativeEvent) };
  // By then the new text is there.
  queueMicrotask(() => {
    const place = findPlace(target.value, typed);
    target.setSelectionRange(place, place);
  });
};

/** For a field whose text is typed by keys of the app's own. */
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
    // Safari would focus any other field.
    put: (place: number) => getField()?.setSelectionRange(place, place),
    props: {},
  }))[0];
};
