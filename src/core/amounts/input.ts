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

/** The number that a user means by "12,5" or "1 000"; NaN for anything that is none. */
export function readTypedNumber(text: string): number {
  const digits = formatAmountForBackend(text.replace(/\s/g, ''));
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
