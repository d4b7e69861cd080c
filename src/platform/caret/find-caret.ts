export interface Typed {
  text: string;
  /** The position of the caret in the text. */
  caret: number;
  /** Matches characters that the field inserts itself, such as the spaces in "1 200". */
  inserted: RegExp;
  isDeletion: boolean;
}

/** Returns where the caret belongs in the formatted text: as many typed characters must follow the caret as before. */
export const findCaret = (shown: string, { text, caret, inserted, isDeletion }: Typed) => {
  const count = (part: string) => part.replace(inserted, '').length;
  const behind = count(text.slice(caret));
  const countAfter = (position: number) => count(shown.slice(position));
  let position = shown.length;
  while (position > 0 && countAfter(position) < behind) position -= 1;
  // After a deletion, move the caret before inserted characters. The next deletion would otherwise remove only a space,
  // which the field inserts again.
  while (isDeletion && position > 0 && countAfter(position - 1) === behind) position -= 1;
  return position;
};
