import { kinds } from './kinds';
import type { Entry } from './log';
import type { Order } from './order';

/**
 * Matches entries of the test's log, such as "offline". After these, the app can't ask the server for the result of a
 * bet, cash-out or withdrawal for some time.
 */
const INTERRUPTION = /^offline|restarts|logs out/;

/**
 * Returns which of the app's messages to the user about a bet, cash-out or withdrawal comes too late, such as "the
 * final result". Returns undefined if none does.
 */
export const findLongWait = (order: Order, entries: readonly Entry[]) => {
  const { kind, pressedAt, request, madeCount, response, reported } = order;
  const { firstReportAt = Infinity, lastReportAt = Infinity } = order;
  const { firstReportSeconds = Infinity, finalReportSeconds = Infinity } = kinds[kind];
  const isTooLate = (time: number, seconds: number) => {
    const end = pressedAt + 1000 * seconds;
    return (
      time > end &&
      !entries.some(
        ({ at, ...entry }) =>
          entry.what === 'event' && INTERRUPTION.test(entry.text) && at >= pressedAt && at < end,
      )
    );
  };
  if (!request) return undefined;
  if (isTooLate(firstReportAt, firstReportSeconds)) return 'a first message';
  // True if the server responded with status 500 or 503 and hasn't placed the bet. The app must soon tell the user.
  // After another error of a proxy, such as status 502, the app may take longer, because the request may still reach the
  // server.
  const isLost = !madeCount && reported === 'not made' && [500, 503].includes(response?.status ?? 0);
  return isLost && isTooLate(lastReportAt, finalReportSeconds) ? 'the final result' : undefined;
};
