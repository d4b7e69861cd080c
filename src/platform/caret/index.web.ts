const SPACES = /\s/g;

/** A browser would send the caret to the end, and so the next digit. */
export const keepCaret = ({ target }: { target: unknown }, inserted = SPACES) => {
  if (!(target instanceof HTMLInputElement)) return;
  const count = (text: string) => text.replace(inserted, '').length;
  const behind = count(target.value.slice(target.selectionEnd ?? undefined));
  // By then the new text is there.
  queueMicrotask(() => {
    let place = target.value.length;
    while (place > 0 && count(target.value.slice(place)) < behind) place -= 1;
    target.setSelectionRange(place, place);
  });
};
