import dayjs from 'dayjs';

const DAY_MONTH_FORMAT = 'D MMMM';

export const isToday = (date: Date) => dayjs(date).isSame(dayjs(), 'day');

/** Returns "5 May", or "5 May 2024" for another year than the current one. */
export const formatDay = (date: Date, locale: string) =>
  dayjs(date)
    .locale(locale)
    .format(dayjs(date).isSame(dayjs(), 'year') ? DAY_MONTH_FORMAT : `${DAY_MONTH_FORMAT} YYYY`);

/**
 * Returns the same time on another day. With the start of the day instead, adding 24 hours could lead to the same day,
 * because a day has 25 hours when the clocks are set back.
 */
export const withDay = (date: Date, day: Date) => {
  const moved = new Date(date);
  moved.setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
  return moved;
};
