import dayjs, { type Dayjs } from 'dayjs';

/** Returns the weeks of the day's month. Each week has seven days. Days of other months are undefined. */
export const getWeeks = (day: Dayjs): (Dayjs | undefined)[][] => {
  const first = day.startOf('month');
  const weeks: (Dayjs | undefined)[][] = [];
  for (let start = first.startOf('week'); !start.isAfter(day, 'month'); start = start.add(7, 'day')) {
    weeks.push(
      Array.from({ length: 7 }, (_, index) => {
        const date = start.add(index, 'day');
        return date.isSame(first, 'month') ? date : undefined;
      }),
    );
  }
  return weeks;
};

/** Returns the short names of the weekdays, starting with the first day of the week in the given language. */
export const getWeekdays = (locale: string) => {
  const start = dayjs().locale(locale).startOf('week');
  return Array.from({ length: 7 }, (_, index) => start.add(index, 'day').format('dd'));
};

/**
 * Returns the day that an arrow key, Page Up or Page Down selects in the calendar. Returns undefined for other keys.
 */
export const moveByKey = (day: Dayjs, key: string): Dayjs | undefined => {
  const days = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 }[key];
  if (days) return day.add(days, 'day');
  const months = { PageUp: -1, PageDown: 1 }[key];
  return months === undefined ? undefined : day.add(months, 'month');
};
