import dayjs from 'dayjs';

const DAY = 24 * 3_600_000;

/** Whole days, or within the last one the real time, in words of the date library's language. Nothing once it is over. */
export const getRemainingTime = (expiredAt: string | undefined, dateLocale: string) => {
  const left = expiredAt ? dayjs(expiredAt).diff(dayjs()) : 0;
  if (!(left > 0)) return undefined;
  const shown = left < DAY ? left : Math.floor(left / DAY) * DAY;
  return dayjs.duration(shown).locale(dateLocale).humanize();
};
