import { kinds } from './kinds';
import type { Entry } from './log';
import type { Order } from './order';

/** Events during which the app can't ask the server. */
const INTERRUPTION = /^offline|restarts|logs out/;

/** Returns which message the user waits for too long, although the app could ask the server for the result. */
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
  // After a proxy's error, such as status 502, the request may still arrive later.
  const isLost = !madeCount && reported === 'not made' && response?.status === 500;
  return isLost && isTooLate(lastReportAt, finalReportSeconds) ? 'the final result' : undefined;
};
