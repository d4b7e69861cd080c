/**
 * The server counts money in hundredths, the app in currency units. One where the other belongs would be a hundred times
 * too much or too little, so neither type fits the other. A plain number fits both.
 */
export type Hundredths = number & { readonly countedIn?: 'hundredths' };
export type Units = number & { readonly countedIn?: 'units' };

/**
 * The server's whole number of hundredths in currency units: 12345 becomes 123.45.
 * An absent amount is not a number, which the formats in `format.ts` write as their placeholder.
 */
export function adjustAmountForFrontend(amount: Hundredths | string | null | undefined): Units {
  return Number(amount ?? Number.NaN) / 100;
}

/**
 * An amount in currency units, or the text that the user typed, in the server's hundredths.
 * The product is rounded as doubles leave it: 1.005 becomes 100, where a decimal library gives 101.
 */
export function adjustAmountForBackend(amount: Units | string): Hundredths {
  return Math.round(Number(amount) * 100);
}

/** Adds amounts in currency units, but in hundredths: with plain "+", 0.1 and 0.2 make 0.30000000000000004. */
export function sumAmounts(amounts: readonly (Units | string)[]): Units {
  return adjustAmountForFrontend(
    amounts.reduce<number>((sum, amount) => sum + adjustAmountForBackend(amount), 0),
  );
}
