import type { LocalizationService } from '@/localization/localization-service';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

type Words = Pick<LocalizationService, 'get' | 'getCounted'>;

/**
 * Returns the remaining time in whole days, hours or minutes. Returns nothing if the coupon has expired or has no end.
 */
export const getRemainingTime = (expiredAt: string | undefined, { get, getCounted }: Words) => {
  const left = expiredAt ? Date.parse(expiredAt) - Date.now() : 0;
  if (!(left > 0)) return undefined;
  const count = (unit: number) => Math.floor(left / unit);
  if (left >= DAY) return getCounted('remaining days', count(DAY), { amount: count(DAY) });
  if (left >= HOUR) return get('remaining hours', { amount: count(HOUR) });
  return get('remaining minutes', { amount: Math.max(1, count(MINUTE)) });
};
