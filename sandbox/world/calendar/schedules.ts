import { type Region, timeZones } from '../names/cities';
import type { Names } from '../types';
import type { Division } from './calendar';

export type Plan = Omit<Division, 'id' | 'names' | 'sportId' | 'topCourts'> & { topCourts?: number };

const HOUR = 60;
const DAY = 24 * HOUR;
const FIRST_KICK_OFF = 10 * HOUR;
const LAST_KICK_OFF = 22 * HOUR;

/**
 * Returns when `count` matches begin each day, in minutes after midnight UTC. They are spread from morning to evening in
 * the region's local time. `shift`, from 0 up to 1, delays them by a part of the time between two matches. With
 * different shifts, leagues of the same region don't play at the same time.
 */
function kickOffsIn(region: Region, count: number, shift: number): number[] {
  const interval = (LAST_KICK_OFF - FIRST_KICK_OFF) / count;
  return Array.from({ length: count }, (_, index) => {
    const localTime = Math.round((FIRST_KICK_OFF + (index + shift) * interval) / 15) * 15;
    return localTime - timeZones[region] * HOUR;
  });
}

/** A league with `count` matches a day. If 20 teams play three matches a day, each team plays every three or four days. */
export const league = (region: Region, entrants: readonly Names[], count: number, shift = 0.75): Plan => ({
  entrants,
  every: DAY,
  courts: count,
  kickOffs: kickOffsIn(region, count, shift),
  ahead: 6 * HOUR,
});
/** A league whose players stay in one hall, or at home, and play several times a day. */
export const series = (entrants: readonly Names[], every: number): Plan => ({
  entrants,
  every,
  courts: 2,
  ahead: 2 * every,
});
/** A cup has few matches, which are announced days before. */
export const cup = (region: Region, entrants: readonly Names[]): Plan => ({
  ...league(region, entrants, 4),
  ahead: 3 * DAY,
});
/** Four fights on one evening a week. `day` is 0 for Monday. */
export const fightNight = (region: Region, entrants: readonly Names[], day: number): Plan => ({
  entrants,
  every: 7 * DAY,
  courts: 4,
  kickOffs: [19, 20, 21, 22].map((hour) => day * DAY + (hour - timeZones[region]) * HOUR),
  ahead: 14 * DAY,
});

export type Row = [sportId: number, ru: string, en: string, plan: Plan];
