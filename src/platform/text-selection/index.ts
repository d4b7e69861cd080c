/** Does nothing on phones, which select the text after a double tap themselves. */
export const selectFocusedText = () => {};
