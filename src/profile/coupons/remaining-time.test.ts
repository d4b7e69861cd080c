import dayjs from 'dayjs';
import { getDateLocale } from '@/localization/dates';
import type { LocaleCode } from '@/localization/locale-code';
import { getRemainingTime } from './remaining-time';

const HOUR = 3_600_000;

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-05-16T14:00:00Z') }));
afterEach(() => jest.useRealTimers());

it.each<[number, LocaleCode, string | undefined]>([
  [6 * 24 + 23, 'en', '6 days'],
  [23, 'en', 'a day'],
  [21, 'en', '21 hours'],
  [5, 'ru', '5 часов'],
  [0.5, 'en', '30 minutes'],
  [0, 'en', undefined],
  [-72, 'en', undefined],
])('tells the time that is left of %s hours: in %s "%s"', (hours, locale, text) => {
  const expiredAt = dayjs(Date.now() + hours * HOUR).toISOString();
  expect(getRemainingTime(expiredAt, getDateLocale(locale))).toBe(text);
});

it('tells nothing of a coupon without an end', () => {
  expect(getRemainingTime(undefined, 'en')).toBeUndefined();
});
