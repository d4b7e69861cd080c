/** What a double click on a field does, for one that has moved away between its halves. */
export const selectFocusedText = () => {
  const field = document.activeElement;
  if (field instanceof HTMLInputElement) field.select();
};
