import { isAmbiguousAmount, toPlainAmount } from '@/core/amounts/input';

/** The one way from a typed stake to a number: what can't be read is 0, and "1.2." is 1.2. */
export const readStake = (text: string | number | undefined): number => {
  const typed = String(text ?? '');
  return (!isAmbiguousAmount(typed) && Number.parseFloat(toPlainAmount(typed))) || 0;
};
