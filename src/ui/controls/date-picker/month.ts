import dayjs, { type Dayjs } from 'dayjs';

/** The weeks of the day's month, each of seven places; those of other months are empty. */
export const getWeeks = (day: Dayjs): (Dayjs | undefined)[][] => {
  const first = day.startOf('month');
  const weeks: (Dayjs | undefined)[][] = [];
  for (let start = first.startOf('week'); !start.isAfter(day, 'month'); start = start.add(7, 'day')) {
    weeks.push(
      Array.from({ length: 7 }, (_, place) => {
        const date = start.add(place, 'day');
        return date.isSame(first, 'month') ? date : undefined;
      }),
    );
  }
  return weeks;
};

/** From the day with which a week begins in the language. */
export const getWeekdays = (locale: string) => {
  const start = dayjs().locale(locale).startOf('week');
  return Array.from({ length: 7 }, (_, place) => start.add(place, 'day').format('dd'));
};

/** Where a key leads from a day. */
export const moveByKey = (day: Dayjs, key: string): Dayjs | undefined => {
  const days = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 }[key];
  if (days) return day.add(days, 'day');
  const months = { PageUp: -1, PageDown: 1 }[key];
  return months === undefined ? undefined : day.add(months, 'month');
};
