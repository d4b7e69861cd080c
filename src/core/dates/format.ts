import dayjs, { type Dayjs } from 'dayjs';

type DateToFormat = Dayjs | string;

/** In the given form. The server's date that couldn't be read is an empty text, and stays one. */
export function formatDate(date: DateToFormat | undefined, form: string): string {
  return date === '' ? '' : dayjs(date).format(form);
}

/** "5 May", with the month in the current language; without a date, that of now. */
export function formattedDate(date?: DateToFormat): string {
  return formatDate(date, 'D MMMM');
}

/** "09:05"; without a date, the time now. */
export function formattedTime(date?: DateToFormat): string {
  return formatDate(date, 'HH:mm');
}

/** The text key "today" or "tomorrow", or the date itself: `hasNumericContent` tells them apart. */
export function naturalDateFormat(date: DateToFormat): string {
  const now = dayjs();
  if (now.isSame(date, 'day')) return 'today';
  if (now.add(1, 'day').isSame(date, 'day')) return 'tomorrow';
  return formattedDate(date);
}

export function hasNumericContent(text: string): boolean {
  return /\d/.test(text);
}

/** @kept Minutes and seconds: "01:05". Minutes don't become hours: "62:05". */
export function formatMilliseconds(duration: number): string {
  const seconds = Math.floor(duration / 1000);
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
}

/** The date that a text like "2024-05-01" names, a time after it included; nothing if there is no such day. */
export function getOriginalDate(text: string): Dayjs | undefined {
  // Alone, the library reads "2024-02-31" as 2 March and, in some browsers, "12" as 1 December 2001.
  const day = text.slice(0, 'YYYY-MM-DD'.length);
  if (dayjs(day).format('YYYY-MM-DD') !== day) return undefined;
  const date = dayjs(text);
  return date.isValid() ? date : undefined;
}
