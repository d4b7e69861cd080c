import type { Reading } from '@/api/records';

/** What became of an order, as far as anybody knows. */
export type Fate =
  | 'made'
  | 'refused'
  /** Nobody has looked at it. */
  | 'unsent'
  /** The server responded with an error of its own, perhaps after it had carried out the order. */
  | 'failed'
  /** Its answer is lost, and the server's list tells nothing yet. */
  | 'unknown'
  /** It never reached the server, and never will. */
  | 'missing';

/** What the user orders. */
export interface Leaving<Content> {
  accountId: string;
  /** By what it is recognised in the server's list. */
  content: Content;
}

/** Something to do with the user's money that has left for the server, and leaves only once. */
export interface Order<Content = unknown> extends Leaving<Content> {
  /** The later one has the greater id. */
  id: string;
  /** By the device's clock. */
  sentAt: number;
  /** Ids of equal entries that the list had before. */
  earlier: string[];
  /** Its own ids in the list, once it was found there. */
  listedAs?: string[];
  /** Nothing as long as the user waits. `insteadOf` is what he was told before. Once closed, nobody looks for it. */
  told?: { as: Fate; at: number; insteadOf?: Fate; isClosed?: boolean };
}

/** The server's list at one moment, without what has failed or was cancelled. */
export interface OrderList<Content, Entry> {
  /** The latest first. */
  entries: readonly Entry[];
  /** What of the entries is the order. Nothing unless all of it is there. */
  findOwn(order: Order<Content>, entries: readonly Entry[]): readonly Entry[];
  /** Whether the list would hold the order by now, and none of what is left of it can be the order. */
  isMissing?(order: Order<Content>, left: readonly Entry[]): boolean;
  /** Whether it can't be carried out any more. */
  isOver?(order: Order<Content>): boolean;
}

/** How orders of one kind are found in the server's list. */
export interface OrderKind<Content, Entry> {
  /** They are kept on the device under it. */
  name: string;
  /** What is kept of each. Another version of the app may have written it: a field that is new is optional. */
  content: Reading<Content>;
  /** Until the list was read the user must not order again. */
  needsList?: true;
  /** In milliseconds. So soon the list is asked although the answer may still come. Else only once that is lost. */
  longestSilence?: number;
  getId(entry: Entry): string;
  /** Whether who orders the one would order the same again by the other. */
  isSame(content: Content, other: Content): boolean;
  /** Whether the entry may be such an order. */
  isLike(content: Content, entry: Entry): boolean;
  /**
   * Ids of equal entries from before. Without it an order waits until the list was read: else the user is told of an
   * earlier one that his was carried out.
   */
  recallEarlier?(content: Content): string[];
  /** The part of it where an order must be. `sent` are all that may be there. */
  readList(order: Leaving<Content>, sent: readonly Order<Content>[]): Promise<OrderList<Content, Entry>>;
}

/** In milliseconds. So long the server may be busy with an order. */
export const LONGEST_WORK = 60_000;
/** So long a network may still deliver what was sent. */
export const LATEST_ARRIVAL = 300_000;
/** So far a list may be behind. */
export const LIST_LAG = 5000;

/** Somebody may have set the device's clock meanwhile. */
export const getAge = (moment: number) => Math.abs(Date.now() - moment);
