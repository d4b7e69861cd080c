import type { Entry } from './log';
import type { Order } from './order';

/** Quick bets have no screen that shows their progress, so the user needs a message soon. */
const FIRST_REPORT_LIMIT_MS = 20_000;
/**
 * The longest time until the final result of a bet after status 500: the server may still place the bet for a minute,
 * and then the app requests a slow list twice. After a proxy's error, such as status 502, the request may still arrive
 * later.
 */
const FINAL_REPORT_LIMIT_MS = 80_000;

/** Events during which the app can't ask the server. */
const INTERRUPTION = /^offline|restarts|logs out/;

/** Returns what the user waits for too long, although the app could ask the server. */
export const findLongWait = (order: Order, entries: readonly Entry[]) => {
  const { kind, pressedAt, request, madeCount, response, reported } = order;
  const { firstReportAt = Infinity, lastReportAt = Infinity } = order;
  const isTooLate = (time: number, limit: number) =>
    time > pressedAt + limit &&
    !entries.some(
      ({ at, ...entry }) =>
        entry.what === 'event' && INTERRUPTION.test(entry.text) && at >= pressedAt && at < pressedAt + limit,
    );
  if (!request) return undefined;
  if (kind === 'quick bet' && isTooLate(firstReportAt, FIRST_REPORT_LIMIT_MS)) return 'a first message';
  const isBet = kind === 'bet' || kind === 'quick bet';
  const isLost = isBet && !madeCount && reported === 'not made' && response?.status === 500;
  return isLost && isTooLate(lastReportAt, FINAL_REPORT_LIMIT_MS) ? 'the final result' : undefined;
};
