import type { Entry } from './log';
import type { Order } from './order';

/** In milliseconds. Nothing on the screen tells of a quick bet once its first message is gone. */
const UNTIL_FIRST_WORD = 20_000;
/** A server that has answered by an error may be busy with the bet for a minute. */
const UNTIL_LAST_WORD = 75_000;

const KEEPS_APP_FROM_ASKING = /^offline|starts anew|logs out/;

/** What the user waits for too long, although the app could have asked the server. */
export const findLongWait = (order: Order, entries: readonly Entry[]) => {
  const { kind, pressedAt, request, done, heard, word, firstToldAt = Infinity, toldAt = Infinity } = order;
  const isAfter = (moment: number, wait: number) =>
    moment > pressedAt + wait &&
    !entries.some(
      ({ at, ...entry }) =>
        entry.what === 'event' &&
        KEEPS_APP_FROM_ASKING.test(entry.text) &&
        at >= pressedAt &&
        at < pressedAt + wait,
    );
  if (!request) return undefined;
  if (kind === 'quick bet' && isAfter(firstToldAt, UNTIL_FIRST_WORD)) return 'a first word';
  const isBet = kind === 'bet' || kind === 'quick bet';
  const isLost = isBet && !done && word === 'not made' && heard && heard.status >= 500;
  return isLost && isAfter(toldAt, UNTIL_LAST_WORD) ? 'the last word' : undefined;
};
