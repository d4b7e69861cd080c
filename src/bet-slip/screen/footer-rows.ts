/** Minimum heights of the rows below the list of outcomes in the bet slip. Long translations make a row higher. */
export const BASKET_FOOTER_CONSTANTS = {
  defaultHeight: 52,
  inputHeight: 60,
  systemHeight: 40,
  keyboardAmountHeight: 48,
  errorTitle: 22,
} as const;

export const ADDITIONAL_BOTTOM_PADDING = 11;
