import { groupDigits } from './numbers';

/**
 * Formats a typed amount for its field: "1234567.5" becomes "1 234 567.5". Removes commas, so call
 * `formatAmountForBackend` first, which replaces a decimal comma by a point.
 */
export function maskValue(text: string): string;
export function maskValue(text: string | undefined): string | undefined;
export function maskValue(text: string | undefined): string | undefined {
  return text === undefined ? undefined : groupDigits(text.replace(/[^\d.]/g, ''));
}

/** Chinese keyboards type wide commas and points. Replaces them by the usual ones. */
const narrowMarks = (text: string) => text.replaceAll('，', ',').replace(/[。．]/g, '.');

/** Replaces the first comma of a typed amount by a decimal point, so that it can be converted to a number. */
export function formatAmountForBackend(text: string): string {
  return narrowMarks(text).replace(',', '.');
}

/** Matches all white space, including the non-breaking spaces in amounts that were copied from the app. */
export const SPACES = /\s/g;

/**
 * Returns whether the user may mean either of two amounts: "100,000" can be a hundred or a hundred thousand. The same
 * applies to a point, because fields replace a typed comma by a point.
 */
export function isAmbiguousAmount(text: string): boolean {
  return /^[1-9]\d{0,2}[.,]\d{3}|[.,]\d*[.,]\d/.test(narrowMarks(text.replace(SPACES, '')));
}

/**
 * Returns a typed amount with a decimal point and without spaces. An amount with two possible meanings, such as
 * "100,000", keeps all separators, so that the user can correct it.
 */
export function toPlainAmount(text: string): string {
  const digits = narrowMarks(text.replace(SPACES, ''));
  return isAmbiguousAmount(digits) ? digits.replaceAll(',', '.') : formatAmountForBackend(digits);
}

/**
 * Converts "12,5" or "1 000" to a number. Returns NaN for other texts, and for amounts with two possible meanings, such
 * as "100,000".
 */
export function readTypedNumber(text: string): number {
  const digits = toPlainAmount(text);
  if (isAmbiguousAmount(digits)) return Number.NaN;
  return /^-?(\d+\.?\d*|\.\d+)$/.test(digits) ? Number(digits) : Number.NaN;
}

/** Formats "79991234567" as "+7 (999) 123-45-67", and a partly typed "79991" as "+7 (999) 1". */
export function maskPhoneNumber(phone: string): string {
  return phone
    .replace(/\D/g, '')
    .replace(/^\d/, '+$& ')
    .replace(/ (\d{3})/, ' ($1) ')
    .replace(/(\d{3})(\d{2})(\d{2})$/, '$1-$2-$3');
}
