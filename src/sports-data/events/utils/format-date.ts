import dayjs from 'dayjs';
import { formatDate as formatBy } from '@/core/dates/format';

/** Formats the start of an event for cards in the current language, such as "May 05 at 18:30". */
export const formatDate = (date: string) =>
  formatBy(date, dayjs.locale() === 'en' ? 'MMMM DD [at] HH:mm' : 'DD MMMM, HH:mm');
