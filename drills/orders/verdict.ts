import { DEVICE_IS_FULL, type Entry, type Kind } from './log';
import type { Order, Word } from './order';
import { findLongWait } from './waits';

const BETS: Kind[] = ['bet', 'quick bet'];
const ALL: Kind[] = [...BETS, 'sale', 'withdrawal'];

/** He might order them again for want of a word. */
const ONE_AT_A_TIME: Kind[] = ['bet', 'withdrawal'];

/** Tells of the device. An order is over by it only if it never left. */
const OFFLINE = /^No internet connection/;

/** What messages say, and of what. The first that fits counts. */
const MEANINGS: [RegExp, Kind[], Word][] = [
  [/^Bet successfully placed/, BETS, 'made'],
  [/^The bet was not placed/, BETS, 'not made'],
  [/^We don't know yet whether your bet was placed/, BETS, 'unclear'],
  [/^Bet cashed out/, ['sale'], 'made'],
  [/^We don't know yet whether your bet was cashed out/, ['sale'], 'unclear'],
  [
    /^(Something went wrong, please try again|Cash-out is unavailable|The bet was not cashed out)/,
    ['sale'],
    'not made',
  ],
  [/^Withdrawn/, ['withdrawal'], 'made'],
  [
    /^(The withdrawal was not made|We can't see your withdrawal yet|Incorrect code|Request a new code)/,
    ['withdrawal'],
    'not made',
  ],
  // It may still have been made: the page goes on looking.
  [/^An error occurred/, ['withdrawal'], 'unclear'],
  [/^Checking whether your last withdrawal/, ['withdrawal'], 'unclear'],
  [OFFLINE, ALL, 'not made'],
  [
    /^(An error occured|Unable to place a bet|The maximum bet|The bet amount is too small|Betting is suspended|Event unavailable|The odds|Odds)/,
    BETS,
    'not made',
  ],
];

const readSum = (text: string) => {
  const sum = text.match(/(?:for|the amount|Withdrawn: -)\s*([\d\s]+(?:[.,]\d+)?)\s*₸/)?.[1];
  return sum && Number(sum.replace(/\s/g, '').replace(',', '.'));
};

/** In milliseconds. Two seconds, and one until a drill draws it. */
const REFUSAL_IS_TOLD_WITHIN = 3000;
const CLIENT_GIVES_UP_AFTER = 60_000;
const isSilence = (wait: number) => wait >= 10_000 && wait < 12_000;

/** So long the app may need until an order leaves. */
const LEAVES_WITHIN = 15_000;
const END_OF_RUN = /starts anew|logs out|^reload/;

const REFUSED = [400, 401, 403, 409, 422];

/** A refusal is told of whoever was refused; doubts are about those without a proper answer. */
const isAnsweredFor = (word: Word, status: number) =>
  word === 'not made' ? status >= 400 : status === 0 || status >= 500;

const name = ({ kind, sum }: Order) => `${kind} ${sum}`;

/** Compares what the user was told with what the server did. Gives what is wrong. */
export const judge = (entries: readonly Entry[]) => {
  const orders: Order[] = [];
  const faults: string[] = [];
  const start = entries[0]?.at ?? 0;
  const blame = (at: number, text: string) => faults.push(`${((at - start) / 1000).toFixed(1)} s: ${text}`);

  const endsRunBetween = (from: number, to: number, end = END_OF_RUN) =>
    entries.some(
      (entry) => entry.what === 'event' && end.test(entry.text) && entry.at >= from && entry.at < to,
    );

  const fullSince = entries.find(
    ({ at: _, ...entry }) => entry.what === 'event' && entry.text === DEVICE_IS_FULL,
  )?.at;
  /** It couldn't be noted, and the app has ended since. */
  const isForgotten = ({ pressedAt, word }: Order, until = Number.POSITIVE_INFINITY) =>
    fullSince !== undefined &&
    pressedAt >= fullSince &&
    word !== 'made' &&
    endsRunBetween(pressedAt, until, /starts anew/);

  const matchRequest = (entry: Entry & { what: 'left' }) => {
    const own = orders.filter(({ kind, sum }) => kind === entry.kind && sum === entry.sum);
    const order = own.findLast(({ request, wasUnauthorized }) => request === undefined || wasUnauthorized);
    if (!order) return blame(entry.at, `${entry.kind} ${entry.sum} leaves without having been ordered`);
    const isUntold = (other: Order) =>
      other !== order && other.request && other.done && !other.word && !isForgotten(other);
    if (ONE_AT_A_TIME.includes(entry.kind) && own.some(isUntold)) {
      blame(entry.at, `${name(order)} leaves, and nothing was said of the same before`);
    }
    Object.assign(order, { request: entry.request, wasUnauthorized: false, heard: undefined });
  };

  /** Who knows that a bet was sold isn't told of another try. */
  const isKnownAsMade = ({ kind, sum, word, done, pressedAt }: Order) => {
    const isOfThisBet = (other: Order) => other.kind === kind && other.sum === sum;
    const isSold = (other: Order) => other.word === 'made' && (other.toldAt ?? 0) > pressedAt;
    return (
      word === 'made' ||
      (kind === 'sale' && !done && orders.some((other) => isOfThisBet(other) && isSold(other)))
    );
  };

  const hearWord = (at: number, text: string) => {
    const [, kinds, word] = MEANINGS.find(([pattern]) => pattern.test(text)) ?? [];
    if (!kinds || !word) return;
    const sum = readSum(text);
    const open = orders.filter(
      (order) =>
        kinds.includes(order.kind) &&
        (sum === undefined || order.sum === sum) &&
        !isKnownAsMade(order) &&
        !isForgotten(order, at),
    );
    if (OFFLINE.test(text)) {
      const kept = open.findLast(({ request, word: last }) => request === undefined && !last);
      if (kept) kept.word = word;
      return;
    }
    const find = (...tests: ((order: Order) => unknown)[]) => {
      for (const test of tests) {
        const found = open.findLast(test);
        if (found) return found;
      }
      return undefined;
    };
    const order =
      word === 'made'
        ? find(
            ({ done, word: last }) => done && last === 'not made',
            ({ done }) => done,
          )
        : find(
            // What the app itself refuses it refuses at once.
            ({ word: last, request, pressedAt }) =>
              word === 'not made' && !last && request === undefined && at - pressedAt < 1000,
            // So soon the app gives up waiting for an answer.
            ({ word: last, request, heard, pressedAt }) =>
              word === 'unclear' && !last && request && !heard && isSilence(at - pressedAt),
            ({ word: last, heard }) => !last && heard && isAnsweredFor(word, heard.status),
            ({ word: last, heard }) => !last && heard && (heard.status === 0 || heard.status >= 400),
            ({ word: last, heard }) => last !== 'not made' && heard && isAnsweredFor('unclear', heard.status),
            ({ word: last, done, request }) => !last && !done && request,
            ({ word: last, done }) => !last && !done,
            ({ word: last, isPerhaps }) => last !== 'not made' || isPerhaps,
          );
    // Such a word may also be of the connection as a whole, or of what the user asks for next.
    if (!order && word === 'unclear' && !/^We don't know yet/.test(text)) return;
    if (!order) return blame(at, `"${text}" is said of nothing that this is news of`);
    // Of two equal ones the user can't tell which was refused.
    const isTwin = (other: Order) => other !== order && other.kind === order.kind && other.sum === order.sum;
    const twin = open.find((other) => isTwin(other) && other.word !== 'not made');
    if (word === 'made' && order.word === 'not made' && twin) {
      Object.assign(twin, { word: 'not made', isPerhaps: true });
    }
    const { heard, pressedAt } = order;
    const isLate =
      heard && !order.word && at - heard.at > REFUSAL_IS_TOLD_WITHIN && !endsRunBetween(heard.at, at);
    if (
      isLate &&
      sum === undefined &&
      word === 'not made' &&
      REFUSED.includes(heard.status) &&
      heard.status !== 401
    ) {
      blame(at, `the refusal of ${name(order)} is told after ${((at - heard.at) / 1000).toFixed(1)} s`);
    }
    // A 5xx response is no proof that nothing was done.
    if (word === 'not made' && order.done && !order.word && heard && heard.status >= 500) {
      blame(at, `${name(order)} was done, and is reported as a failure after a ${heard.status}`);
    }
    // Without an answer it leaves the user in doubt, after a refusal it doesn't.
    const isOver =
      word === 'unclear' && REFUSED.includes(heard?.status ?? 0) && !endsRunBetween(pressedAt, at);
    order.word = isOver ? 'not made' : word;
    order.toldAt = at;
    order.firstToldAt ??= at;
  };

  /** Who orders the same in two tabs hears in both that he has it. */
  const isEcho = ({ at, text, tab }: Entry & { what: 'told' }) =>
    entries.some(
      (other) =>
        other.what === 'told' &&
        other.text === text &&
        (other.tab ?? 0) < (tab ?? 0) &&
        Math.abs(at - other.at) <= 1000,
    );

  let isSignedOut = false;
  for (const entry of entries) {
    if (entry.what === 'event' && /logs out|logged in/.test(entry.text)) {
      isSignedOut = /logs out/.test(entry.text);
    }
    const own = 'request' in entry && orders.find(({ request }) => request === entry.request);
    if (entry.what === 'pressed') {
      orders.push({ kind: entry.kind, sum: entry.sum, pressedAt: entry.at, done: 0 });
    } else if (entry.what === 'left') matchRequest(entry);
    else if (entry.what === 'told' && !isEcho(entry)) hearWord(entry.at, entry.text);
    else if (own && entry.what === 'done') own.done += 1;
    else if (own && entry.what === 'undone') own.done -= 1;
    else if (own && entry.what === 'heard' && entry.at - own.pressedAt < CLIENT_GIVES_UP_AFTER) {
      // An answer that comes while he is signed out is as good as lost.
      own.heard = isSignedOut ? { ...entry, status: 0 } : entry;
      own.wasUnauthorized = entry.status === 401;
    }
  }

  /** He ordered it instead of one that was made after all, and hears so before it leaves. */
  const isReplaced = ({ kind, pressedAt }: Order) =>
    entries.some(
      ({ at, ...entry }) =>
        entry.what === 'told' &&
        (kind === 'withdrawal'
          ? entry.text.startsWith('Withdrawn')
          : kind === 'bet' && entry.tab && entry.text.startsWith('Bet successfully placed')) &&
        at >= pressedAt &&
        at < pressedAt + LEAVES_WITHIN,
    );

  /** It never left, or it is a sale that wasn't made: the bet offers itself again. */
  const isCutShort = (order: Order) =>
    order.request
      ? order.kind === 'sale' && !order.done && endsRunBetween(order.pressedAt, Number.POSITIVE_INFINITY)
      : isReplaced(order) || endsRunBetween(order.pressedAt, order.pressedAt + LEAVES_WITHIN);

  for (const order of orders) {
    const { pressedAt, word, done, request } = order;
    if (isCutShort(order) || isForgotten(order) || (!done && isKnownAsMade(order))) continue;
    const missed = findLongWait(order, entries);
    if (missed) blame(pressedAt, `${name(order)} leaves the user waiting for ${missed}`);
    if (done > 1) blame(pressedAt, `${name(order)} is done ${done} times`);
    if (done && word !== 'made') blame(pressedAt, `${name(order)} was done, the last word is "${word}"`);
    else if (!done && !word)
      blame(
        pressedAt,
        `${name(order)} was ${request ? '' : 'never sent, and '}not done, and nothing is said`,
      );
    else if (!done && word === 'unclear') blame(pressedAt, `${name(order)} was not done, and stays in doubt`);
  }
  return faults;
};
