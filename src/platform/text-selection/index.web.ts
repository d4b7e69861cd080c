/**
 * Selects the text of the focused field. Call this after a double click if the field has moved between the two clicks,
 * because the second click then misses the field.
 */
export const selectFocusedText = () => {
  const field = document.activeElement;
  if (field instanceof HTMLInputElement) field.select();
};
