import { AppMetricaService } from '@/core/analytics';
import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import type { LocaleCode } from '@/localization/locale-code';
import { LocalizationService } from '@/localization/localization-service';
import { getRemainingTime } from './remaining-time';

const HOUR = 3_600_000;

const localization = new LocalizationService(new MMKVStorageService(), new AppMetricaService());

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-05-16T14:00:00Z') }));
afterEach(() => jest.useRealTimers());

it.each<[number, LocaleCode, string | undefined]>([
  [45 * 24 + 1, 'en', '45 days remaining'],
  [6 * 24 + 23, 'en', '6 days remaining'],
  [24, 'ru', 'Остался 1 день'],
  [21 * 24, 'ru', 'Остался 21 день'],
  [23.9, 'ru', 'Осталось 23 ч'],
  [0.5, 'en', '30 min remaining'],
  [0.01, 'en', '1 min remaining'],
  [0, 'en', undefined],
  [-72, 'en', undefined],
])('describes %s remaining hours in the language %s as "%s"', (hours, locale, text) => {
  localization.setLocale(locale);
  const expiredAt = new Date(Date.now() + hours * HOUR).toISOString();
  expect(getRemainingTime(expiredAt, localization)).toBe(text);
});

it('returns nothing for a coupon that never expires', () => {
  expect(getRemainingTime(undefined, localization)).toBeUndefined();
});
