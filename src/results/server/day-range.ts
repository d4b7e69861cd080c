import dayjs from 'dayjs';
import { DATE_FORMAT } from '@/api/date-format';

/** Returns the first and the last second of the day. The app uses them to request the match results of this day. */
export const dateToFilterDateRange = (date: Date) => ({
  scheduledFrom: dayjs(date).startOf('day').format(DATE_FORMAT),
  scheduledTo: dayjs(date).endOf('day').format(DATE_FORMAT),
});

/** Returns the same text in every language, so that a change of language doesn't count as a new day. */
const getToday = () => new Date().toDateString();

/** The day on which the app was started, or the day of the last call of `hasDayBegun`. */
let lastDay = getToday();

/** Returns whether a new day has started since the last call. */
export const hasDayBegun = () => {
  const today = getToday();
  const hasBegun = today !== lastDay;
  lastDay = today;
  return hasBegun;
};
