import type { Kind } from './log';

export type Word = 'made' | 'not made' | 'unclear';

/** What the user has ordered, and what he knows of it. */
export interface Order {
  kind: Kind;
  sum: number;
  pressedAt: number;
  /** The last one that it left with. After a 401 it leaves again. */
  request?: number;
  wasUnauthorized?: boolean;
  /** How often the server has carried it out. */
  done: number;
  heard?: { at: number; status: number };
  word?: Word;
  firstToldAt?: number;
  toldAt?: number;
  /** The last word was perhaps that of an equal one. */
  isPerhaps?: boolean;
}
