/** Every run of digits in groups of three from its right end: "1234567" becomes "1 234 567". */
export function groupDigits(text: string): string {
  return text.replace(/\d(?=(?:\d{3})+(?!\d))/g, '$& ');
}

export function padNumber(value: number | string, width = 4): string {
  return String(value).padStart(width, '0');
}

/** Reads texts as a whole: "12.5", " 7 " and the empty text are numeric, "12,5" and "7a" aren't. */
export function isNumeric(value: unknown): boolean {
  return Number.isFinite(Number(value));
}
