import type { Units } from './hundredths';
import { groupDigits } from './numbers';
import { russianFormat, russianFormatWithHundredths } from './russian-formats';

export interface AmountToFormat {
  /** The amount in currency units. Undefined, null, '' and NaN count as missing; 0 doesn't. */
  value: Units | string | null | undefined;
  /** Shown beside the amount, for example "₸". If it is missing, only the number is shown. */
  currency?: string;
  /** Returned instead of the amount if the value is missing. */
  placeholder?: string;
}

/** Shown instead of a number from the server that can't be read. */
export const UNREADABLE = '—';

function isPresent(value: AmountToFormat['value']): value is number | string {
  return typeof value === 'number' ? !Number.isNaN(value) : Boolean(value);
}

function withCurrency(text: string, currency: string): string {
  return currency ? `${text} ${currency}` : text;
}

/** Formats 1234.5 as "1 234,5", with ordinary spaces and all decimals of the value. */
export function formatValue(value: number | string): string {
  return groupDigits(String(value)).replace('.', ',');
}

/**
 * Formats 1234.5 as "1 234,5 ₸". Don't use this for odds: it turns "1.85" into "1,85", which can't be converted back to
 * a number.
 */
export function formatAmount({ value, currency = '', placeholder = '' }: AmountToFormat): string {
  return isPresent(value) ? withCurrency(formatValue(value), currency) : placeholder;
}

/**
 * Rounds an odd for display, because some servers send computed odds like 1.8500000000000003. Large odds get fewer than
 * three decimals, so that the text fits on a button (six characters).
 */
export const roundOdd = (odd: number) => {
  const decimals = 5 - String(Math.trunc(odd)).length;
  return Number(odd.toFixed(Math.min(Math.max(decimals, 0), 3)));
};

/**
 * Formats an odd with up to three decimals, such as "1.5" or "1.525". If `decimals` is 2, always shows two, such as
 * "1.50". Texts are returned unchanged.
 */
export function formatOdd(odd: number | string, decimals?: number): string {
  if (typeof odd === 'string') return odd;
  if (Number.isNaN(odd)) return UNREADABLE;
  // Round twice, so that the computed value 2.6249999999999996 becomes 2.63, like 2.625.
  return decimals === undefined ? String(roundOdd(odd)) : Number(odd.toFixed(6)).toFixed(decimals);
}

/** Returns the number in the format of the device's language. Texts, such as odds with two decimals, stay unchanged. */
export function formatAmountForDevice({ value, currency = '', placeholder = '' }: AmountToFormat): string {
  return isPresent(value) ? withCurrency(value.toLocaleString(), currency) : placeholder;
}

/** Formats 1234.5 as "1 234,50 ₸", and 1234 as "1 234 ₸". The number contains non-breaking spaces. */
export function formatAmountLocaleString({ value, currency = '', placeholder = '' }: AmountToFormat): string {
  if (!isPresent(value)) return placeholder;
  if (typeof value === 'string') return withCurrency(value, currency);
  const format = Number.isInteger(value) ? russianFormat : russianFormatWithHundredths;
  return withCurrency(format.format(value), currency);
}

/** Formats 1234.5 as "₸ 1 234,5". Without a currency, the text still starts with a space. */
export function formatAmountWithCurrencyFirst({
  value,
  currency = '',
  placeholder = '',
}: AmountToFormat): string {
  if (!isPresent(value)) return placeholder;
  return `${currency} ${typeof value === 'number' ? russianFormat.format(value) : formatValue(value)}`;
}

/**
 * @kept Not used by this app, but by other apps that share this code and whose header draws the number and the currency
 * separately.
 */
export function formatAmountForHeader({
  value,
  currency = '',
  placeholder = '',
}: AmountToFormat): { value: string; currency: string } | string {
  return isPresent(value) ? { value: formatValue(value), currency } : placeholder;
}
