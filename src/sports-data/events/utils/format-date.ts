import dayjs from 'dayjs';
import { formatDate as formatBy } from '@/core/dates/format';

/** An event's start as cards show it, in the current language: "May 05 at 18:30", "05 мая, 18:30". */
export const formatDate = (date: string) =>
  formatBy(date, dayjs.locale() === 'en' ? 'MMMM DD [at] HH:mm' : 'DD MMMM, HH:mm');
