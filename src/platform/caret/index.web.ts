import { type RefObject, useState } from 'react';
import type { Caret } from './types';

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
