export interface Typed {
  text: string;
  /** Where the caret is in it. */
  caret: number;
  /** Matches what the field puts in by itself. */
  inserted: RegExp;
  isDeletion: boolean;
}

/** The place in the regrouped text that has as much behind it as the caret had. */
export const findPlace = (shown: string, { text, caret, inserted, isDeletion }: Typed) => {
  const count = (part: string) => part.replace(inserted, '').length;
  const behind = count(text.slice(caret));
  const countBehind = (place: number) => count(shown.slice(place));
  let place = shown.length;
  while (place > 0 && countBehind(place) < behind) place -= 1;
  // Past what would only come back, so that the next press deletes something.
  while (isDeletion && place > 0 && countBehind(place - 1) === behind) place -= 1;
  return place;
};
