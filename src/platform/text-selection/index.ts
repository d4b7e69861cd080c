/** Only browsers need this function. On phones, a double tap selects the text of a field by itself. */
export const selectFocusedText = () => {};
