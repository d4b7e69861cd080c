/**
 * The server sends money in hundredths, such as cents, but the app uses units, such as euros. TypeScript reports an
 * error if one of these two types is used instead of the other. Plain numbers are accepted as both.
 */
export type Hundredths = number & { readonly countedIn?: 'hundredths' };
export type Units = number & { readonly countedIn?: 'units' };

/**
 * Converts the server's hundredths to currency units: 12345 becomes 123.45. A missing amount becomes NaN, which the
 * functions in `format.ts` replace by their placeholder.
 */
export function adjustAmountForFrontend(amount: Hundredths | string | null | undefined): Units {
  return Number(amount ?? Number.NaN) / 100;
}

/**
 * Converts currency units, or a text that the user typed, to the server's hundredths. Half a hundredth may be rounded
 * down: 1.005 becomes 100, because JavaScript computes 1.005 * 100 as slightly less than 100.5.
 */
export function adjustAmountForBackend(amount: Units | string): Hundredths {
  return Math.round(Number(amount) * 100);
}

/** Adds amounts in currency units. Calculates in hundredths, because 0.1 + 0.2 is 0.30000000000000004. */
export function sumAmounts(amounts: readonly (Units | string)[]): Units {
  return adjustAmountForFrontend(
    amounts.reduce<number>((sum, amount) => sum + adjustAmountForBackend(amount), 0),
  );
}
