import { formatAmountForBackend, isAmbiguousAmount, toPlainAmount } from '@/core/amounts/input';

const ZERO_AND_DIGIT = /^0\d$/;
const AMOUNT = /^\d*\.?\d{0,2}$/;
const DIGITS = /^\d+$/;

const normalize = (text: string) => {
  // An amount such as "100,000" can mean a hundred or a hundred thousand. Keep all separators (as points), so that the
  // user can correct it.
  if (isAmbiguousAmount(text)) return text.replaceAll(',', '.');
  if (text === '.') return '0.';
  if (ZERO_AND_DIGIT.test(text)) return `0.${text[1]}`;
  return DIGITS.test(text) || AMOUNT.test(text) ? text : text.slice(0, -1);
};

/**
 * Corrects the text of a stake field after the user has changed it, for example "05" to "0.5". If `isValid` is false,
 * the caller keeps the previous stake. `before` is the stake before the change. If the user has deleted the first digit
 * of "500", keeps "00", because the user may type another digit before the zeros.
 */
export const replaceInputValue = (text: string, before = ''): { isValid: boolean; amount: string } => {
  const plain = toPlainAmount(text);
  const isUnfinished = plain !== before && before.endsWith(plain) && ZERO_AND_DIGIT.test(plain);
  const amount = isUnfinished ? plain : normalize(plain);
  return { isValid: /^[\d.]*$/.test(amount), amount };
};

/** Corrects the format of a stake, for example "1,5" to "1.5". */
export const validateBasketInputValue = (text: string): string => normalize(formatAmountForBackend(text));
