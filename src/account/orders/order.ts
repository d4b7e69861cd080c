import type { Reading } from '@/api/records';

/**
 * What became of a bet, cash-out or withdrawal, as far as the app knows. Never change the values, because devices have
 * stored them.
 */
export type OrderStatus =
  /** The server has carried out the bet or other order. */
  | 'made'
  | 'refused'
  /** The server never processed the request, for example because the session had expired. */
  | 'unsent'
  /** The server reported an internal error, perhaps after it had carried out the request. */
  | 'failed'
  /** No response arrived, and the server's list doesn't show the bet or other order yet. */
  | 'unknown'
  /** The request never reached the server, and can't arrive any more. */
  | 'missing';

interface StatusMeaning {
  /** What the user is told. "refused" comes with a reason, and "missing" means that the request never arrived. */
  report: 'made' | 'refused' | 'missing' | 'unclear';
  /** Whether the server has responded to the request. */
  hasResponse: boolean;
  /** Whether the app looks for a newer result after the user was told this one, because it may be wrong. */
  mayChange: boolean;
  /**
   * If the user has sent several equal bets, but the server's list shows only one, it belongs to the bet with the
   * lowest rank. While the user waits for the result, the rank is `RANK_WHILE_USER_WAITS`.
   */
  rank: number;
}

const MEANINGS: Record<OrderStatus, StatusMeaning> = {
  made: { report: 'made', hasResponse: true, mayChange: false, rank: 1 },
  failed: { report: 'unclear', hasResponse: true, mayChange: true, rank: 3 },
  unknown: { report: 'unclear', hasResponse: false, mayChange: true, rank: 4 },
  refused: { report: 'refused', hasResponse: true, mayChange: true, rank: 5 },
  unsent: { report: 'refused', hasResponse: true, mayChange: false, rank: 6 },
  missing: { report: 'missing', hasResponse: false, mayChange: false, rank: 6 },
};
export const RANK_WHILE_USER_WAITS = 2;

/** A newer version of the app may have stored a status that this version doesn't know. It counts as "unknown". */
export const getMeaning = (status: OrderStatus) => MEANINGS[status] ?? MEANINGS.unknown;

/** Whether it is unknown if the server has carried out a bet or other order. */
export const isInDoubt = (status?: OrderStatus) => !!status && getMeaning(status).report === 'unclear';

/** A bet, cash-out or withdrawal before it is sent. */
export interface OrderDraft<Content> {
  accountId: string;
  /** The details by which the bet or other order is recognised in the server's list. */
  content: Content;
}

/** A bet, cash-out or withdrawal. The app sends each order only once. */
export interface Order<Content = unknown> extends OrderDraft<Content> {
  /** Starts with the current time, so that later bets and other orders have greater ids. */
  id: string;
  /** The device's time when the request was sent. */
  sentAt: number;
  /**
   * When the device last woke up while the request had no response. Some phones send a pending request only then, long
   * after `sentAt`.
   */
  wokeAt?: number;
  /** Ids of equal bets or withdrawals that were in the server's list before this one was sent. */
  earlier: string[];
  /**
   * Ids of the bets or withdrawals in the server's list that this request has created, or of the bet that it has cashed
   * out. Undefined until they are found.
   */
  listedAs?: string[];
  /**
   * The result that the user was told, and when. `insteadOf` is the result that the user was told before. Missing while
   * the user waits. `isClosed` ends the search for a newer result.
   */
  told?: { as: OrderStatus; at: number; insteadOf?: OrderStatus; isClosed?: boolean };
}

/** A response with the server's list of bets or withdrawals, without those that failed or were cancelled. */
export interface OrderList<Content, Entry> {
  /** The listed bets or withdrawals, the newest first. */
  entries: readonly Entry[];
  /**
   * Returns the listed bets or withdrawals that belong to the given request. If several bets were sent together,
   * returns none until all of them are listed.
   */
  findOwn(order: Order<Content>, entries: readonly Entry[]): readonly Entry[];
  /**
   * Whether the server's list proves that the bet or other order wasn't carried out. `remaining` are the listed bets or
   * withdrawals that belong to no other request. Must be false if the list may be too short to contain the one that is
   * searched for.
   */
  isMissing(order: Order<Content>, remaining: readonly Entry[]): boolean;
  /** Whether the server can't carry out the request any more. */
  isOver?(order: Order<Content>): boolean;
}

/** Describes one kind of order, such as bets or withdrawals, and how to find them in the server's list. */
export interface OrderKind<Content, Entry> {
  /** Never change this name, because it is part of the storage keys of bets and other orders. */
  name: string;
  /** Reads the stored content. Other versions of the app may have written it, so new fields must be optional. */
  content: Reading<Content>;
  /**
   * Whether the user must wait after an error response such as a 500 until the server's list shows the result. Set this
   * to true if the user might send the same request again by mistake. With false, the user reads at once that the
   * result is unclear.
   */
  needsList: boolean;
  /**
   * Set only if the server never carries out the same request twice, as for the cash-out of a bet. After a restart, the
   * app can then send the request again without waiting for the result of the first request.
   */
  isMadeOnce?: true;
  getId(entry: Entry): string;
  /** Whether two bets or other orders are equal, so that the second one may be a mistake. */
  isSame(content: Content, other: Content): boolean;
  /** Whether this bet or withdrawal in the server's list may be the one with this content. */
  isLike(content: Content, entry: Entry): boolean;
  /**
   * Returns the ids of equal earlier bets without a request. Define this function only for what must be sent at once,
   * such as bets, because users can then send equal ones in a row. Without this function, the app first reads the
   * server's list, so that an earlier withdrawal, for example, is neither repeated by mistake nor taken for the new
   * one.
   */
  recallEarlier?(content: Content): string[];
  /**
   * Reads the part of the server's list that must contain the bet or other order. `sent` are all bets or other orders
   * of the app that may be in this list.
   */
  readList(order: OrderDraft<Content>, sent: readonly Order<Content>[]): Promise<OrderList<Content, Entry>>;
}

/** The longest time for which a server works on a bet or other order. */
export const LONGEST_WORK_MS = 60_000;
/** The longest time after which a network still delivers a request. */
export const LATEST_ARRIVAL_MS = 300_000;
/** The longest time until the server's list shows a bet or other order that was carried out. */
export const LIST_LAG_MS = 5000;

/** Returns the latest time at which the device may have sent a bet or other order. */
export const getLatestSendingTime = ({ sentAt, wokeAt = sentAt }: Pick<Order, 'sentAt' | 'wokeAt'>) => wokeAt;

/** Returns the milliseconds since a time. Never negative, although the user may have changed the device's clock. */
export const getAge = (time: number) => Math.abs(Date.now() - time);
