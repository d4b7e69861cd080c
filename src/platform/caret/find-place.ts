export interface Typed {
  text: string;
  /** The position of the caret in the text. */
  caret: number;
  /** Matches characters that the field inserts itself, such as the spaces in "1 200". */
  inserted: RegExp;
  isDeletion: boolean;
}

/** Returns where the caret belongs in the formatted text: as many typed characters must follow the caret as before. */
export const findPlace = (shown: string, { text, caret, inserted, isDeletion }: Typed) => {
  const count = (part: string) => part.replace(inserted, '').length;
  const behind = count(text.slice(caret));
  const countBehind = (place: number) => count(shown.slice(place));
  let place = shown.length;
  while (place > 0 && countBehind(place) < behind) place -= 1;
  // After a deletion, move the caret before inserted characters. The next deletion would otherwise remove only a space,
  // which the field inserts again.
  while (isDeletion && place > 0 && countBehind(place - 1) === behind) place -= 1;
  return place;
};
