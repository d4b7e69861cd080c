import dayjs from 'dayjs';
import { DATE_FORMAT } from '@/sports-data/events/requests/date-format';

/** The whole day of the date, as filters hold it. */
export const dateToFilterDateRange = (date: Date) => ({
  scheduledFrom: dayjs(date).startOf('day').format(DATE_FORMAT),
  scheduledTo: dayjs(date).endOf('day').format(DATE_FORMAT),
});

/** The same in every language: a new one is no new day. */
const getToday = () => new Date().toDateString();

/** The filters begin on the day on which the app does, and this file is read then. */
let known = getToday();

/** Whether the device's day is another one than when this was last asked. */
export const hasDayBegun = () => {
  const today = getToday();
  const hasBegun = today !== known;
  known = today;
  return hasBegun;
};
