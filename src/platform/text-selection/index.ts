/** What a double tap on a field does. A phone does so itself: its lists move only once the keyboard has come. */
export const selectFocusedText = () => {};
