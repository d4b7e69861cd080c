import type { Locale, NamedRecord } from '../types';
import { nameIn } from './names';
import { people } from './people';

/** The number of players in each team that have names. Only they can score. */
export const PLAYERS = 8;

export const playerId = (competitorId: number, index: number) => competitorId * 100 + index + 1;

/** Returns a player's id and name, or undefined if the competitor has no such player. */
export function playerRecord(id: number, locale: Locale): NamedRecord | undefined {
  const index = (id % 100) - 1;
  const player = index < 0 ? undefined : people(Math.floor(id / 100), PLAYERS)[index];
  return player && { id, name: nameIn(locale, player) };
}
