/** Separates digits into groups of three: "1234567" becomes "1 234 567". */
export function groupDigits(text: string): string {
  return text.replace(/\d(?=(?:\d{3})+(?!\d))/g, '$& ');
}

export function padNumber(value: number | string, width = 4): string {
  return String(value).padStart(width, '0');
}

/**
 * Returns whether the whole value is a number: true for "12.5", " 7 " and the empty text, false for "12,5" and "7a".
 */
export function isNumeric(value: unknown): boolean {
  return Number.isFinite(Number(value));
}
