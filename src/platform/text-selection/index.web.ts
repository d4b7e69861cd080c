/**
 * Selects the text of the focused field. Call this after a double click if the field has moved between the two clicks.
 */
export const selectFocusedText = () => {
  const field = document.activeElement;
  if (field instanceof HTMLInputElement) field.select();
};
