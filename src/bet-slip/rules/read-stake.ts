import { isAmbiguousAmount, toPlainAmount } from '@/core/amounts/input';

/** Converts a typed stake to a number. Returns 0 for an invalid text, and 1.2 for "1.2.". */
export const readStake = (text: string | number | undefined): number => {
  const typed = String(text ?? '');
  return (!isAmbiguousAmount(typed) && Number.parseFloat(toPlainAmount(typed))) || 0;
};
