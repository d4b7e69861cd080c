import { nameIn } from '../../names/names';
import type { Conditions } from './find-outcome';
import type { Plan } from './past-bets';

const RESULT = 102;
const TO_SCORE = 500;
const LONG_NAME = 20;
const DAY = 24 * 60;

/**
 * Selects matches of a sport for the bets that the simulation adds to a user's history. Excludes special matches, such
 * as cancelled ones and tennis doubles.
 */
const on = (sportId: number, more: Partial<Conditions> = {}): Conditions => ({
  isSuitable: ({ division, fate }) =>
    division.sportId === sportId && !division.doubles && division.ahead < DAY && !fate,
  ...more,
});

const football = on(100);
const tennis = on(101);
const basketball = on(102);
const hockey = on(103);
const volleyball = on(104);
const esports = on(105);
const tableTennis = on(110);
const sports = [on(100, { marketId: RESULT }), tennis, hockey, basketball, volleyball, tableTennis, esports];

const doubles: Conditions = { isSuitable: ({ division }) => division.doubles === true };
const cancelled: Conditions = { isSuitable: ({ fate }) => fate === 'cancelled' };
const longName: Conditions = {
  isSuitable: ({ home, away }) =>
    [...home, ...away].some(({ names }) => nameIn('en', names).length > LONG_NAME),
};
const favourites = Array.from(
  { length: 12 },
  (_, index): Conditions => ({
    ...(sports[index % 4] ?? football),
    maxOdd: 1.6,
  }),
);

type Row = [
  daysAgo: number,
  time: string,
  stake: number,
  outcomes: readonly Conditions[],
  more?: Partial<Plan>,
];

/**
 * Examples of different bets for the user's bet history, such as a system bet, a cashed-out bet and a bet paid with a
 * coupon.
 */
const kinds: readonly Row[] = [
  [1, '12:40', 50_000, favourites],
  [1, '16:05', 120_000, [football, tennis, hockey, basketball], { systemSize: 2 }],
  [2, '00:10', 100_000, [football]],
  [2, '15:30', 50_000, [tennis], { fromBonus: true }],
  [3, '18:20', 150_000, [football], { couponId: '60003' }],
  [4, '13:15', 80_000, [basketball], { couponId: '60007' }],
  [4, '19:45', 250_000, [on(100, { ahead: 0 })]],
  [5, '17:00', 70_000, [doubles]],
  [6, '20:10', 60_000, [on(100, { marketId: TO_SCORE, maxOdd: 9 })]],
  [7, '14:25', 90_000, [longName]],
  [8, '11:50', 200_000, [cancelled]],
  [9, '18:35', 300_000, [football], { fixedStatus: 'SOLD' }],
  [10, '16:45', 110_000, [hockey, volleyball], { fixedStatus: 'SOLD' }],
  [11, '12:00', 40_000, [esports], { fixedStatus: 'CANCELED' }],
];

/** The bets of a user who bets every day. */
const habits = Array.from({ length: 26 }, (_, index): Row => {
  const count = index % 4 === 3 ? 3 : 1;
  const outcomes = [...sports, ...sports].slice(index % 7, (index % 7) + count);
  return [1 + (index % 13), `${9 + (index % 8)}:${10 + index}`, 20_000 + 7_500 * (index % 9), outcomes];
});

/** Returns the time when a bet was placed, for example at "12:40" three days ago. */
function timeOf(now: number, daysAgo: number, time: string): number {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  const date = new Date(now);
  date.setUTCDate(date.getUTCDate() - daysAgo);
  return date.setUTCHours(hours, minutes, 0, 0);
}

export const fullPast = (now: number): Plan[] =>
  [...kinds, ...habits].map(([daysAgo, time, stake, outcomes, more]) => ({
    placedAt: timeOf(now, daysAgo, time),
    stake,
    outcomes,
    ...more,
  }));

/** Selects matches that start in two or three days, so that the simulation can add bets that are still undecided. */
const farOff = (sportId: number): Conditions => ({
  isSuitable: ({ division }) => division.sportId === sportId && division.ahead > DAY,
  ahead: 3,
});

export const fullRunning = (now: number): Plan[] =>
  [
    { stake: 100_000, outcomes: [farOff(100)] },
    { stake: 70_000, outcomes: [farOff(101), farOff(102)] },
    { stake: 50_000, outcomes: [farOff(100)], couponId: '60001' },
  ].map((plan, index) => ({ ...plan, placedAt: now - (index + 1) * 1_234_000, fixedStatus: 'CURRENT' }));
