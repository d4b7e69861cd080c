import { nameIn } from '../../names/names';
import type { Plan } from './past-bets';
import type { Wish } from './wishes';

const TO_SCORE = 500;
const LONG_NAME = 20;
const EVERY_DAY = 24 * 60;

/** Looks for an ordinary match of this sport. */
const on = (sportId: number, more: Partial<Wish> = {}): Wish => ({
  isMeant: ({ division, fate }) =>
    division.sportId === sportId && !division.doubles && division.every < EVERY_DAY && !fate,
  ...more,
});

const [football, tennis, basketball, hockey, volleyball, esports, tableTennis] = [
  ...[100, 101, 102, 103, 104, 105, 110].map((sportId) => on(sportId)),
] as [Wish, Wish, Wish, Wish, Wish, Wish, Wish];
const sports = [football, tennis, hockey, basketball, volleyball, tableTennis, esports];

const doubles: Wish = { isMeant: ({ division }) => division.doubles === true };
const cancelled: Wish = { isMeant: ({ fate }) => fate === 'cancelled' };
const longName: Wish = {
  isMeant: ({ home, away }) => [...home, ...away].some(({ names }) => nameIn('en', names).length > LONG_NAME),
};
const favourites = Array.from(
  { length: 12 },
  (_, place): Wish => ({
    ...(sports[place % 4] ?? football),
    upTo: 1.6,
  }),
);

type Row = [daysAgo: number, time: string, stake: number, wishes: readonly Wish[], more?: Partial<Plan>];

/** One bet of each kind that the app draws or counts differently. */
const kinds: readonly Row[] = [
  [1, '12:40', 50_000, favourites],
  [1, '16:05', 120_000, [football, tennis, hockey, basketball], { systemSize: 2 }],
  [2, '00:10', 100_000, [football]],
  [2, '15:30', 50_000, [tennis], { fromBonus: true }],
  [3, '18:20', 150_000, [football], { couponId: '60003' }],
  [4, '13:15', 80_000, [basketball], { couponId: '60007' }],
  [4, '19:45', 250_000, [on(100, { ahead: 0 })]],
  [5, '17:00', 70_000, [doubles]],
  [6, '20:10', 60_000, [on(100, { marketId: TO_SCORE, upTo: 9 })]],
  [7, '14:25', 90_000, [longName]],
  [8, '11:50', 200_000, [cancelled]],
  [9, '18:35', 300_000, [football], { end: 'SOLD' }],
  [10, '16:45', 110_000, [hockey, volleyball], { end: 'SOLD' }],
  [11, '12:00', 40_000, [esports], { end: 'CANCELED' }],
];

/** The bets of a user who bets every day. */
const habits = Array.from({ length: 26 }, (_, place): Row => {
  const count = place % 4 === 3 ? 3 : 1;
  const wishes = [...sports, ...sports].slice(place % 7, (place % 7) + count);
  return [1 + (place % 13), `${9 + (place % 8)}:${10 + place}`, 20_000 + 7_500 * (place % 9), wishes];
});

/** Returns the time of day given in the row, that many days ago. */
function timeOf(now: number, daysAgo: number, time: string): number {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  const date = new Date(now);
  date.setUTCDate(date.getUTCDate() - daysAgo);
  return date.setUTCHours(hours, minutes, 0, 0);
}

export const fullPast = (now: number): Plan[] =>
  [...kinds, ...habits].map(([daysAgo, time, stake, wishes, more]) => ({
    placedAt: timeOf(now, daysAgo, time),
    stake,
    wishes,
    ...more,
  }));

/** Looks for a match that is days away, so that its bet stays open. */
const farOff = (sportId: number): Wish => ({
  isMeant: ({ division }) => division.sportId === sportId && division.every === EVERY_DAY,
  ahead: 3,
});

export const fullRunning = (now: number): Plan[] =>
  [
    { stake: 100_000, wishes: [farOff(100)] },
    { stake: 70_000, wishes: [farOff(101), farOff(102)] },
    { stake: 50_000, wishes: [farOff(100)], couponId: '60001' },
  ].map((plan, place) => ({ ...plan, placedAt: now - (place + 1) * 1_234_000, end: 'CURRENT' }));
