import { sleep, withRetry } from '@/core/retry';
import { judgeFailure } from './judge-failure';
import { look } from './look';
import type { Fate, Order, OrderKind } from './order';

/** In milliseconds. The user waits for the reason of a refusal. */
const LONGEST_LOOK = 1500;
const UNTIL_NEXT_TRY = { minInterval: 500, factor: 1, maxAttempts: 2, randomize: false };

/** One answer of the list must do. */
export const lookBriefly = <Content, Entry>(kind: OrderKind<Content, Entry>, order: Order<Content>) => {
  const answered = withRetry(() => look(kind, order), UNTIL_NEXT_TRY).catch(() => undefined);
  return Promise.race([answered, sleep(LONGEST_LOOK)]);
};

export interface Outcome<Answer = unknown, Entry = unknown> {
  fate: Fate;
  answer?: Answer;
  /** What of the server's list is the order, if that had to tell. */
  own?: readonly Entry[];
  /** What the request threw. */
  reason?: unknown;
}

/**
 * What the server's answer tells of an order. When a connection breaks, browsers send the order again by themselves, and
 * tell of the copy only: it is refused for whatever has happened since, so the list has the last word.
 */
export const hearAnswer = async <Content, Entry, Answer>(
  kind: OrderKind<Content, Entry>,
  order: Order<Content>,
  request: Promise<Answer>,
): Promise<Outcome<Answer, Entry>> => {
  try {
    return { fate: 'made', answer: await request };
  } catch (reason) {
    const fate = judgeFailure(reason);
    if (fate === 'unsent' || fate === 'unknown') return { fate, reason };
    const { own } = (await lookBriefly(kind, order)) ?? {};
    return own ? { fate: 'made', own } : { fate, reason };
  }
};
