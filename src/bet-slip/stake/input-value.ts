import { isAmbiguousAmount, toPlainAmount } from '@/core/amounts/input';

const ZERO_AND_DIGIT = /^0\d$/;
const AMOUNT = /^\d*\.?\d{0,2}$/;
const DIGITS = /^\d+$/;

const normalize = (text: string) => {
  // It stays as it is, so that the user sees what is wrong.
  if (isAmbiguousAmount(text)) return text.replaceAll(',', '.');
  if (text === '.') return '0.';
  if (ZERO_AND_DIGIT.test(text)) return `0.${text[1]}`;
  return DIGITS.test(text) || AMOUNT.test(text) ? text : text.slice(0, -1);
};

/** What a stake field reports after a key or a paste. An amount that isn't valid leaves the stake as it is. */
export const replaceInputValue = (text: string): { isValid: boolean; amount: string } => {
  const amount = normalize(toPlainAmount(text));
  return { isValid: /^[\d.]*$/.test(amount), amount };
};

/** The same for an amount that the app gives, or that has been typed already. */
export const validateBasketInputValue = (text: string): string => normalize(text.replace(',', '.'));
