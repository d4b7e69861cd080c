export type DeclinationType = 0 | 1 | 2;

/**
 * Returns which form of a noun belongs to a number. There are three, because Russian needs three. The keys of their
 * texts end in "_0" (for 1 and 21), "_1" (for 2 to 4 and 22) and "_2" (for 0, 5 to 20 and 25).
 */
export function getDeclinationType(count: number): DeclinationType {
  const lastTwoDigits = count % 100;
  const lastDigit = count % 10;
  if (lastTwoDigits >= 5 && lastTwoDigits <= 19) return 2;
  if (lastDigit === 1) return 0;
  return lastDigit >= 2 && lastDigit <= 4 ? 1 : 2;
}
