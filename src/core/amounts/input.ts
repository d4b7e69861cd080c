import { groupDigits } from './numbers';

/**
 * A typed amount as its field shows it: "1234567.5" becomes "1 234 567.5".
 * A comma is dropped like any other character, so a typed one goes through `formatAmountForBackend` first.
 */
export function maskValue(text: string): string;
export function maskValue(text: string | undefined): string | undefined;
export function maskValue(text: string | undefined): string | undefined {
  return text === undefined ? undefined : groupDigits(text.replace(/[^\d.]/g, ''));
}

/** A typed amount with the decimal point that numbers are read with. */
export function formatAmountForBackend(text: string): string {
  return text.replace(',', '.');
}

/** Any white space, and so the unbreakable one in amounts that were copied from the app. */
const SPACES = /\s/g;

/**
 * "100,000" may mean a hundred or a hundred thousand, and so may "100,000.50". Nor does a point tell: fields show a typed
 * comma as one.
 */
export function isAmbiguousAmount(text: string): boolean {
  return /^[1-9]\d{0,2}[.,]\d{3}|[.,]\d*[.,]\d/.test(text.replace(SPACES, ''));
}

/** A typed amount with a decimal point and without spaces. One that is ambiguous keeps all its marks, for the user to see. */
export function toPlainAmount(text: string): string {
  const digits = text.replace(SPACES, '');
  return isAmbiguousAmount(digits) ? digits.replaceAll(',', '.') : formatAmountForBackend(digits);
}

/** The number that a user means by "12,5" or "1 000"; NaN for anything that is none, or may be either of two. */
export function readTypedNumber(text: string): number {
  const digits = toPlainAmount(text);
  if (isAmbiguousAmount(digits)) return Number.NaN;
  return /^-?(\d+\.?\d*|\.\d+)$/.test(digits) ? Number(digits) : Number.NaN;
}

/** "79991234567" becomes "+7 (999) 123-45-67"; an unfinished number gets as much of it as there is. */
export function maskPhoneNumber(phone: string): string {
  return phone
    .replace(/\D/g, '')
    .replace(/^\d/, '+$& ')
    .replace(/ (\d{3})/, ' ($1) ')
    .replace(/(\d{3})(\d{2})(\d{2})$/, '$1-$2-$3');
}
