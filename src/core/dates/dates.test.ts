import dayjs from 'dayjs';
import { DATE_PERIOD_BY_TITLE } from './periods';
import 'dayjs/locale/ru';
import {
  formatMilliseconds,
  formattedDate,
  formattedTime,
  getOriginalDate,
  naturalDateFormat,
} from './format';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 31, 12, 30) }));
afterEach(() => {
  dayjs.locale('en');
  jest.useRealTimers();
});

it.each([
  ['2026-12-31T00:00:00', 'today'],
  ['2026-12-31T23:59:59', 'today'],
  ['2027-01-01T00:00:00', 'tomorrow'],
  ['2027-01-01T23:59:59', 'tomorrow'],
  ['2027-01-02T00:00:00', '2 January'],
  ['2026-12-30T23:59:59', '30 December'],
  ['2025-12-31T12:30:00', '31 December'],
])('formats %s as "%s" at noon of 31 December 2026', (date, text) => {
  expect(naturalDateFormat(date)).toBe(text);
});

it('formats dates in the current language, and server times in the local time zone', () => {
  dayjs.locale('ru');
  expect(formattedDate('2026-05-05T09:05:00')).toBe('5 мая');
  expect(formattedTime(new Date(2026, 4, 5, 9, 5).toISOString())).toBe('09:05');
  expect([formattedDate(), formattedTime()]).toEqual(['31 декабря', '12:30']);
});

it.each([
  [3_725_000, '62:05'],
  [65_999, '01:05'],
  [6_000_000, '100:00'],
])('formats %i ms as %s', (duration, text) => {
  expect(formatMilliseconds(duration)).toBe(text);
});

it('accepts only dates that exist', () => {
  expect(getOriginalDate('2024-02-29')?.toDate()).toEqual(new Date(2024, 1, 29));
  expect(getOriginalDate('2024-02-29T18:30:00')?.toDate()).toEqual(new Date(2024, 1, 29, 18, 30));
  for (const text of ['', 'soon', 'match 5', '12', '2023-02-29', '2024-13-01']) {
    expect(getOriginalDate(text)).toBeUndefined();
  }
});

it('ends all periods at the current time, and starts them on days that exist', () => {
  jest.setSystemTime(new Date(2024, 4, 31, 15, 45));
  const ranges = Object.entries(DATE_PERIOD_BY_TITLE).map(([period, range]) => [
    period,
    ...range.map((date) => date?.format('MM-DD HH:mm')),
  ]);
  expect(ranges).toEqual([
    ['allTime', undefined, undefined],
    ['day', '05-31 00:00', '05-31 15:45'],
    ['week', '05-24 00:00', '05-31 15:45'],
    ['month', '04-30 00:00', '05-31 15:45'],
    ['threeMonths', '02-29 00:00', '05-31 15:45'],
  ]);
});
