import { Calendar } from './calendar';
import { fullCalendar } from './full';

const HOUR = 3_600_000;
const monday = Date.UTC(2026, 5, 8);
const calendar = new Calendar(1, fullCalendar, Date.UTC(2020, 0, 1));
const fixtures = calendar.between(monday, monday + 30 * 24 * HOUR);

it.each([
  ['Steppe League', 'Asia/Almaty'],
  ['Seven Hills League', 'Europe/Rome'],
  ['Eastern Harbours League', 'Asia/Shanghai'],
  ['Two Oceans League. U19', 'America/New_York'],
  ['Islands League', 'Australia/Sydney'],
])('lets the matches of the %s begin between morning and evening', (name, timeZone) => {
  const starts = fixtures
    .filter(({ division }) => division.names.en === name)
    .map(({ startsAt }) => startsAt);
  expect(starts.length).toBeGreaterThan(80);
  for (const start of starts) {
    const hour = Number(
      new Date(start).toLocaleString('en', { hour: 'numeric', hourCycle: 'h23', timeZone }),
    );
    expect(hour).toBeGreaterThanOrEqual(9);
    expect(hour).toBeLessThan(23);
    expect(start % (HOUR / 4)).toBe(0);
  }
});

it.each([
  ['football', 100, 60],
  ['tennis', 101, 20],
  ['basketball', 102, 36],
  ['ice hockey', 103, 36],
  ['volleyball', 104, 36],
  ['boxing', 107, 30 * 24],
])('lets nobody play %s again too soon', (_, sportId, hours) => {
  const latest = new Map<number, number>();
  const rests: number[] = [];
  const inOrder = fixtures.filter(({ division }) => division.sportId === sportId);
  for (const { startsAt, home, away } of inOrder.sort((a, b) => a.startsAt - b.startsAt)) {
    for (const { id } of [...home, ...away]) {
      rests.push((startsAt - (latest.get(id) ?? Number.NEGATIVE_INFINITY)) / HOUR);
      latest.set(id, startsAt);
    }
  }
  expect(rests.length).toBeGreaterThan(20);
  expect(Math.min(...rests)).toBeGreaterThanOrEqual(hours);
});
