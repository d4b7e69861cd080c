import type { Units } from './hundredths';
import { groupDigits } from './numbers';
import { russianFormat, russianFormatWithHundredths } from './russian-formats';

export interface AmountToFormat {
  /** In currency units. Absent, an empty text and not-a-number count as missing, 0 doesn't. */
  value: Units | string | null | undefined;
  /** Written beside the number, normally the symbol of the account's currency. */
  currency?: string;
  /** The whole result for a missing value. */
  placeholder?: string;
}

/** Stands for a sum that there is, and nobody can read. */
export const UNREADABLE = '—';

function isPresent(value: AmountToFormat['value']): value is number | string {
  return typeof value === 'number' ? !Number.isNaN(value) : Boolean(value);
}

function withCurrency(text: string, currency: string): string {
  return currency ? `${text} ${currency}` : text;
}

/** "1 234,5", with ordinary spaces and every digit that the value has. */
export function formatValue(value: number | string): string {
  return groupDigits(String(value)).replace('.', ',');
}

/** "1 234,5 ₸". Not for odds: it makes "1,85" of "1.85", which can't be read back as a number. */
export function formatAmount({ value, currency = '', placeholder = '' }: AmountToFormat): string {
  return isPresent(value) ? withCurrency(formatValue(value), currency) : placeholder;
}

/**
 * An odd as far as it is shown. Some servers compute theirs, and tell 1.8500000000000003. Of the largest fewer than
 * three decimals are left: no button has room for more than six characters.
 */
export const roundOdd = (odd: number) => {
  const decimals = 5 - String(Math.trunc(odd)).length;
  return Number(odd.toFixed(Math.min(Math.max(decimals, 0), 3)));
};

/** "1.5" or "1.525", and with `decimals`, as for all outcomes of a bet together, "1.50". A text stays as it is. */
export function formatOdd(odd: number | string, decimals?: number): string {
  if (typeof odd === 'string') return odd;
  if (Number.isNaN(odd)) return UNREADABLE;
  // In two steps: 1.5 times a computed 1.7499999999999998 is 2.63 too.
  return decimals === undefined ? String(roundOdd(odd)) : Number(odd.toFixed(6)).toFixed(decimals);
}

/** The number as the device writes it. A text, such as odds with two decimals, stays as it is. */
export function formatAmountForDevice({ value, currency = '', placeholder = '' }: AmountToFormat): string {
  return isPresent(value) ? withCurrency(value.toLocaleString(), currency) : placeholder;
}

/** "1 234,50 ₸", whole amounts without decimals. The spaces inside the number don't break. */
export function formatAmountLocaleString({ value, currency = '', placeholder = '' }: AmountToFormat): string {
  if (!isPresent(value)) return placeholder;
  if (typeof value === 'string') return withCurrency(value, currency);
  const format = Number.isInteger(value) ? russianFormat : russianFormatWithHundredths;
  return withCurrency(format.format(value), currency);
}

/** "₸ 1 234,5". The space stays when there is no currency. */
export function formatAmountWithCurrencyFirst({
  value,
  currency = '',
  placeholder = '',
}: AmountToFormat): string {
  if (!isPresent(value)) return placeholder;
  return `${currency} ${typeof value === 'number' ? russianFormat.format(value) : formatValue(value)}`;
}

/** @kept For a bar that draws number and currency apart. */
export function formatAmountForHeader({
  value,
  currency = '',
  placeholder = '',
}: AmountToFormat): { value: string; currency: string } | string {
  return isPresent(value) ? { value: formatValue(value), currency } : placeholder;
}
