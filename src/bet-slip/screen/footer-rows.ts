/** The heights of the footer's rows. One whose text needs more in some language grows. */
export const BASKET_FOOTER_CONSTANTS = {
  defaultHeight: 52,
  inputHeight: 60,
  systemHeight: 40,
  keyboardAmountHeight: 48,
  errorTitle: 22,
} as const;

/** Free space below the last row. */
export const ADDITIONAL_BOTTOM_PADDING = 11;
