/*
 * Serves the list of a user's bets, a route that clears the settled ones, and the statistics of
 * running bets. For the list, `readQuery` turns the text of the query into checked values, which
 * go to `bookmaker.history` together with a moment in time. The statistics are computed here from
 * the unfiltered bets of the account.
 */
import type { Context } from 'hono';
import type { BetQuery, BetType } from '../../world';
import { accountOf, type Router, requireUser, type Services } from '../context';
import { invalidRequest } from '../errors';
import { parseId, readLocale, readTime } from '../query';

const PAGE = 15;

const statuses = ['CURRENT', 'COMPUTED', 'WON', 'LOST', 'RETURNED', 'CANCELED', 'SOLD'] as const;
const types = ['ORDINAR', 'EXPRESS', 'SYSTEM'] as const satisfies BetType[];

/**
 * Returns the matching member of `known`, which gives the text its narrow type. Any other text
 * throws, so a misspelt filter is refused and not silently ignored.
 */
function readOneOf<T extends string>(known: readonly T[], text: string, name: string): T {
  const value = known.find((candidate) => candidate === text);
  if (!value) throw invalidRequest(`${name} can't be "${text}"`);
  return value;
}

function readQuery(context: Context): Omit<BetQuery, 'seenAt'> {
  const { status, offset, limit, 'game-vendor': vendor } = context.req.query();
  const placedTo = readTime(context, 'created-to');
  // `types` may occur several times in the query. Empty values are dropped, which leaves an empty
  // list if no type was named.
  const wantedTypes = (context.req.queries('types') ?? []).filter(Boolean);
  return {
    status: status ? readOneOf(statuses, status, 'status') : undefined,
    types: wantedTypes.map((type) => readOneOf(types, type, 'types')),
    vendor,
    placedFrom: readTime(context, 'created-from'),
    // The app sends 23:59:59 as the end of a day, so include that whole second.
    placedTo: placedTo === undefined ? undefined : placedTo + 999,
    offset: offset ? parseId(offset, 'offset') : 0,
    limit: limit ? parseId(limit, 'limit') : PAGE,
  };
}

export function addBetsHistory(routes: Router, { world, now, habits }: Services): void {
  const { bookmaker } = world;

  routes.get('/bets', (context) => {
    const { id } = accountOf(context, world);
    // `seenAt` lies `listDelayMs` in the past. It is added here because it depends on the server's
    // clock and habits, not on the request.
    const query = { ...readQuery(context), seenAt: now() - habits.listDelayMs };
    return context.json(bookmaker.history(id, query, readLocale(context)));
  });

  /** Removes the user's settled bets. Only tests use this route. */
  routes.delete('/bets', (context) => {
    bookmaker.forget(requireUser(context).accountId);
    return context.body(null, 204);
  });

  /**
   * Returns how many of the user's bets of each type, such as accumulators, aren't settled yet, and the sum of their
   * stakes.
   */
  routes.get('/bets-statistics', (context) => {
    const { id } = accountOf(context, world);
    const running = bookmaker.bets(id).filter(({ status }) => status === 'CURRENT');
    // Goes through the types in their fixed order and leaves out those without running bets,
    // because `flatMap` drops an empty array. Two running single bets of 100 and 250 become one
    // item with the amount 350 and the count 2.
    const items = types.flatMap((betType) => {
      const bets = running.filter(({ type }) => type === betType);
      const amount = bets.reduce((sum, { stake }) => sum + stake, 0);
      return bets.length > 0 ? { betType, amount, count: bets.length } : [];
    });
    return context.json({ items });
  });
}
