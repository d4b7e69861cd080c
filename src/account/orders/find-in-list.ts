import {
  getMeaning,
  LIST_LAG_MS,
  type Order,
  type OrderDraft,
  type OrderKind,
  RANK_WHILE_USER_WAITS,
} from './order';
import { isOpen, readOrders, updateOrder } from './sent-orders';

/**
 * Returns the bets or withdrawals of a list, without those that have one of the ids. Each id removes only one of them,
 * because several may have the same id.
 */
const removeByIds = <Entry>(entries: readonly Entry[], ids: string[], getId: (entry: Entry) => string) => {
  const remainingIds = [...ids];
  return entries.filter((entry) => {
    const index = remainingIds.indexOf(getId(entry));
    if (index >= 0) remainingIds.splice(index, 1);
    return index < 0;
  });
};

const getRank = ({ told }: Order) => (told ? getMeaning(told.as).rank : RANK_WHILE_USER_WAITS);

const compareRanks = (one: Order, other: Order) =>
  getRank(one) - getRank(other) || (one.id < other.id ? -1 : 1);

/**
 * Reads the server's list of bets or withdrawals, and finds out which of them belongs to which request of this app.
 * Users may place equal bets on purpose, so each listed bet belongs to one request only, and stays with it.
 */
export const matchOrdersToList = async <Content, Entry>(
  kind: OrderKind<Content, Entry>,
  wanted: OrderDraft<Content> | Order<Content>,
) => {
  const { getId } = kind;
  const requestedAt = Date.now();
  const list = await kind.readList(wanted, readOrders(kind, wanted.accountId));
  const orders = readOrders(kind, wanted.accountId);
  // Add the bet or other order that the caller looks for, because it may have been deleted from the device during the
  // request.
  if ('id' in wanted && !orders.some(({ id }) => id === wanted.id)) orders.push(wanted);

  const found = new Map<string, readonly Entry[]>();
  const knownIds = orders.flatMap(({ listedAs = [] }) => listedAs);
  let remaining: readonly Entry[] = removeByIds(list.entries, knownIds, getId);
  for (const order of orders.sort(compareRanks)) {
    const { id, listedAs, earlier, told } = order;
    const isMade = told?.as === 'made';
    if (listedAs) {
      const own = list.entries.filter((entry) => listedAs.includes(getId(entry)));
      // The server's list no longer contains a bet that was cancelled later. The bet still counts as found if the user
      // was told that it was placed.
      if (own.length > 0 || isMade) found.set(id, own);
    } else if (isMade || isOpen(order)) {
      const own = list.findOwn(order, removeByIds(remaining, earlier, getId));
      if (own.length === 0) {
        // The bet or withdrawal was cancelled before the server's list showed it. Save that the list doesn't contain
        // it, so that a later equal one isn't mistaken for it.
        if (isMade && told.at < requestedAt - LIST_LAG_MS) updateOrder(kind, order, { listedAs: [] });
        continue;
      }
      remaining = remaining.filter((entry) => !own.includes(entry));
      found.set(id, own);
      updateOrder(kind, order, { listedAs: own.map(getId) });
    }
  }
  return { orders, found, remaining, list };
};

/** Reads the server's list of bets or withdrawals, and returns what it shows about the given one. */
export const findInList = async <Content, Entry>(kind: OrderKind<Content, Entry>, order: Order<Content>) => {
  const { list, orders, found, remaining } = await matchOrdersToList(kind, order);
  const own = found.get(order.id);
  if (own) return { own, isMissing: false, isOver: false };
  const current = orders.find(({ id }) => id === order.id) ?? order;
  const others = removeByIds(remaining, order.earlier, kind.getId);
  return { own, isMissing: list.isMissing(current, others), isOver: !!list.isOver?.(current) };
};

export type ListSearch<Content, Entry> = Awaited<ReturnType<typeof findInList<Content, Entry>>>;
