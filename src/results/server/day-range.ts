import dayjs from 'dayjs';
import { formattedDate } from '@/core/dates/format';
import { DATE_FORMAT } from '@/sports-data/events/requests/date-format';

/** The whole day of the date, as filters hold it. */
export const dateToFilterDateRange = (date: Date) => ({
  scheduledFrom: dayjs(date).startOf('day').format(DATE_FORMAT),
  scheduledTo: dayjs(date).endOf('day').format(DATE_FORMAT),
});

/** The filters begin on the day on which the app does, and this file is read then. */
let known = formattedDate();

/** Whether the device's day is another one than when this was last asked. */
export const hasDayBegun = () => {
  const today = formattedDate();
  const hasBegun = today !== known;
  known = today;
  return hasBegun;
};
