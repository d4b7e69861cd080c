/**
 * The server's whole number of hundredths in currency units: 12345 becomes 123.45.
 * An absent amount is not a number, which the formats in `format.ts` write as their placeholder.
 */
export function adjustAmountForFrontend(amount: number | string | null | undefined): number {
  return Number(amount ?? Number.NaN) / 100;
}

/**
 * An amount in currency units, or the text that the user typed, in the server's hundredths.
 * The product is rounded as doubles leave it: 1.005 becomes 100, where a decimal library gives 101.
 */
export function adjustAmountForBackend(amount: number | string): number {
  return Math.round(Number(amount) * 100);
}

/** Adds amounts in currency units, but in hundredths: with plain "+", 0.1 and 0.2 make 0.30000000000000004. */
export function sumAmounts(amounts: readonly (number | string)[]): number {
  return adjustAmountForFrontend(
    amounts.reduce<number>((sum, amount) => sum + adjustAmountForBackend(amount), 0),
  );
}
