import dayjs, { type Dayjs } from 'dayjs';

type DateToFormat = Dayjs | string;

/**
 * Formats a date. If the date is an empty text, as for unreadable dates from the server, returns an empty text. If the
 * date is undefined, formats the current time.
 */
export function formatDate(date: DateToFormat | undefined, form: string): string {
  return date === '' ? '' : dayjs(date).format(form);
}

/** Returns a date such as "5 May" in the current language. If `date` is undefined, returns today's date. */
export function formattedDate(date?: DateToFormat): string {
  return formatDate(date, 'D MMMM');
}

/** Returns a time such as "09:05". If `date` is undefined, returns the current time. */
export function formattedTime(date?: DateToFormat): string {
  return formatDate(date, 'HH:mm');
}

/**
 * Returns "today" or "tomorrow", which are text keys to translate, or a formatted date. Use `hasNumericContent` to
 * distinguish them.
 */
export function naturalDateFormat(date: DateToFormat): string {
  const now = dayjs();
  if (now.isSame(date, 'day')) return 'today';
  if (now.add(1, 'day').isSame(date, 'day')) return 'tomorrow';
  return formattedDate(date);
}

export function hasNumericContent(text: string): boolean {
  return /\d/.test(text);
}

/**
 * @kept Not used by this app, but by other apps that share this code and show the clock of a live match. Returns
 * minutes and seconds, such as "01:05", or "62:05" for more than an hour.
 */
export function formatMilliseconds(duration: number): string {
  const seconds = Math.floor(duration / 1000);
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
}

/** Reads a date like "2024-05-01", with or without a time. Returns undefined if the date doesn't exist. */
export function getOriginalDate(text: string): Dayjs | undefined {
  // Check the date without its time, because the date library reads "2024-02-31" as 2 March and, in some browsers, "12"
  // as 1 December 2001.
  const day = text.slice(0, 'YYYY-MM-DD'.length);
  if (dayjs(day).format('YYYY-MM-DD') !== day) return undefined;
  const date = dayjs(text);
  return date.isValid() ? date : undefined;
}
