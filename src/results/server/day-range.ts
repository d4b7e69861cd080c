import dayjs from 'dayjs';
import { DATE_FORMAT } from '@/sports-data/events/requests/date-format';

/** The whole day of the date, as filters hold it. */
export const dateToFilterDateRange = (date: Date) => ({
  scheduledFrom: dayjs(date).startOf('day').format(DATE_FORMAT),
  scheduledTo: dayjs(date).endOf('day').format(DATE_FORMAT),
});
