import { randomInt } from 'node:crypto';
import type { World } from '../../world';

/** The code that confirms a withdrawal. It is always the same, because no SMS is sent. */
export const SMS_CODE = '1234';
const LIFETIME = 5 * 60_000;
const TRIES = 5;
const NEXT_AFTER = 60_000;

interface SentCode {
  id: string;
  userId: string;
  /** The body of the withdrawal request that the user confirms with this SMS code. */
  requestBody: string;
  sentAt: number;
  triesLeft: number;
}

/** Creates and checks SMS codes. Each one confirms a single withdrawal. */
export class WithdrawalCodes {
  private sent: SentCode[] = [];

  constructor(private readonly world: World) {}

  /**
   * Creates an SMS code that confirms a withdrawal, and returns its id. If the last code for this withdrawal is less
   * than a minute old, returns the seconds to wait instead.
   */
  send(userId: string, requestBody: string): string | number {
    const now = this.world.now();
    this.sent = this.sent.filter(({ sentAt, triesLeft }) => triesLeft > 0 && sentAt + LIFETIME > now);
    const last = this.sent.findLast((code) => code.userId === userId && code.requestBody === requestBody);
    if (last && last.sentAt + NEXT_AFTER > now) return Math.ceil((last.sentAt + NEXT_AFTER - now) / 1000);
    // Use digits only, because a drill converts this id to a number.
    const id = String(randomInt(1e14, 3e14));
    this.sent.push({ id, userId, requestBody, sentAt: now, triesLeft: TRIES });
    return id;
  }

  /**
   * Checks the SMS code by which the user confirms a withdrawal. Returns a function that marks the code as used, or
   * undefined if the code is wrong or belongs to another withdrawal.
   */
  check(request: {
    id: string;
    userId: string;
    code: string;
    requestBody: string;
  }): (() => void) | undefined {
    const sent = this.sent.find(({ id, userId }) => id === request.id && userId === request.userId);
    if (!sent || sent.triesLeft === 0 || sent.sentAt + LIFETIME <= this.world.now()) return undefined;
    if (request.code !== SMS_CODE || request.requestBody !== sent.requestBody) {
      sent.triesLeft -= 1;
      return undefined;
    }
    return () => {
      sent.triesLeft = 0;
    };
  }
}
