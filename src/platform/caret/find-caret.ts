export interface Typed {
  text: string;
  caret: number;
  /** Matches characters that the app adds to the typed text, such as the space in "1 200". */
  inserted: RegExp;
  isDeletion: boolean;
}

/**
 * Returns the position of the caret after a field has formatted its text. The caret stays before the same typed
 * characters: "12|00" becomes "1 2|00".
 */
export const findCaret = (shown: string, { text, caret, inserted, isDeletion }: Typed) => {
  const count = (part: string) => part.replace(inserted, '').length;
  const behind = count(text.slice(caret));
  const countAfter = (position: number) => count(shown.slice(position));
  let position = shown.length;
  while (position > 0 && countAfter(position) < behind) position -= 1;
  // After a deletion, move the caret before any characters that the field has inserted itself, such as spaces.
  // Otherwise, the next deletion would only remove a space, and the field would insert it again.
  while (isDeletion && position > 0 && countAfter(position - 1) === behind) position -= 1;
  return position;
};
