import { randomUUID } from 'node:crypto';
import type { World } from '../../world';

/** No SMS comes, so it is always the same. */
export const SMS_CODE = '1234';
const LIFETIME = 5 * 60_000;
const TRIES = 5;
const NEXT_AFTER = 60_000;

interface SentCode {
  id: string;
  userId: string;
  /** The withdrawal that it confirms, as it was written. */
  requestBody: string;
  sentAt: number;
  triesLeft: number;
}

/** Codes that confirm one withdrawal each. */
export class WithdrawalCodes {
  private sent: SentCode[] = [];

  constructor(private readonly world: World) {}

  /** The id of a new code, or the seconds until there can be one: the last one still goes. */
  send(userId: string, requestBody: string): string | number {
    const now = this.world.now();
    this.sent = this.sent.filter(({ sentAt, triesLeft }) => triesLeft > 0 && sentAt + LIFETIME > now);
    const last = this.sent.findLast((code) => code.userId === userId && code.requestBody === requestBody);
    if (last && last.sentAt + NEXT_AFTER > now) return Math.ceil((last.sentAt + NEXT_AFTER - now) / 1000);
    const id = randomUUID();
    this.sent.push({ id, userId, requestBody, sentAt: now, triesLeft: TRIES });
    return id;
  }

  /** A wrong code, or another withdrawal, costs a try. A right one gives the way to use it up. */
  check(asked: { id: string; userId: string; code: string; requestBody: string }): (() => void) | undefined {
    const sent = this.sent.find(({ id, userId }) => id === asked.id && userId === asked.userId);
    if (!sent || sent.triesLeft === 0 || sent.sentAt + LIFETIME <= this.world.now()) return undefined;
    if (asked.code !== SMS_CODE || asked.requestBody !== sent.requestBody) {
      sent.triesLeft -= 1;
      return undefined;
    }
    return () => {
      sent.triesLeft = 0;
    };
  }
}
