export type DeclinationType = 0 | 1 | 2;

/**
 * Returns which form a Russian noun has after a number: form 0 after 1 or 21, form 1 after 2 to 4 or 22, and form 2
 * after 0, 5 to 20 or 25. The key of a translated text ends in the number of its form, such as "number of methods_2".
 */
export function getDeclinationType(count: number): DeclinationType {
  const lastTwoDigits = count % 100;
  const lastDigit = count % 10;
  if (lastTwoDigits >= 5 && lastTwoDigits <= 19) return 2;
  if (lastDigit === 1) return 0;
  return lastDigit >= 2 && lastDigit <= 4 ? 1 : 2;
}
