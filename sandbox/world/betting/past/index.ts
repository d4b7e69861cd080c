import type { Programme } from '../../programme';
import type { Account, CalendarName } from '../../types';
import { FIRST_NUMBER, type Past } from '../bet-book';
import { fullPast, fullRunning } from './full-past';
import { gameBets } from './games';
import { betOf, numbered, type Plan } from './past-bets';

const MINUTE = 60_000;

/**
 * Returns the user's past bets for the calendar "quiet", which contains only one small league. The bets are on the
 * matches with the ids 1 to 4, which have already ended.
 */
const quietPast = (now: number): Plan[] =>
  [[1], [2], [3], [4], [1, 2, 3]].map((eventIds, index) => ({
    placedAt: now - 299 * MINUTE + index * 20_000,
    stake: 50_000 + 10_000 * index,
    outcomes: eventIds.map((eventId) => ({ isSuitable: ({ id }) => id === eventId })),
  }));

/** Returns the bets that are already in the user's history when the simulation starts. Undefined if there are none. */
export function pastOf(
  calendar: CalendarName,
  programme: Programme,
  account: Account,
  now: number,
): Past | undefined {
  if (calendar !== 'full' && calendar !== 'quiet') return undefined;
  const take = (plan: Plan) => betOf(plan, programme, account);
  const running = calendar === 'full' ? fullRunning(now).map(take) : [];
  return {
    accountId: account.id,
    running: numbered(running, FIRST_NUMBER - 1),
    settled() {
      const settled =
        calendar === 'full'
          ? [...fullPast(now).map(take), ...gameBets(account, new Date(now).setUTCHours(0, 0, 0, 0))]
          : quietPast(now).map(take);
      return numbered(settled, FIRST_NUMBER - 1 - running.length);
    },
  };
}
