import {
  getMeaning,
  LIST_LAG_MS,
  type Order,
  type OrderDraft,
  type OrderKind,
  RANK_WHILE_USER_WAITS,
} from './order';
import { isOpen, readOrders, updateOrder } from './sent-orders';

/** Returns the entries without the given ids. Each id removes only one entry, because several may have the same id. */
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
 * Reads the server's list, for example of bets, and finds out which entries belong to which order of this user. Users
 * may place equal orders on purpose, so each entry belongs to one order only, and stays with it.
 */
export const matchOrdersToList = async <Content, Entry>(
  kind: OrderKind<Content, Entry>,
  wanted: OrderDraft<Content> | Order<Content>,
) => {
  const { getId } = kind;
  const requestedAt = Date.now();
  const list = await kind.readList(wanted, readOrders(kind, wanted.accountId));
  const orders = readOrders(kind, wanted.accountId);
  // Add the wanted order if it is missing, because stored orders may have been deleted during the request.
  if ('id' in wanted && !orders.some(({ id }) => id === wanted.id)) orders.push(wanted);

  const found = new Map<string, readonly Entry[]>();
  const knownIds = orders.flatMap(({ listedAs = [] }) => listedAs);
  let remaining: readonly Entry[] = removeByIds(list.entries, knownIds, getId);
  for (const order of orders.sort(compareRanks)) {
    const { id, listedAs, earlier, told } = order;
    const isMade = told?.as === 'made';
    if (listedAs) {
      const own = list.entries.filter((entry) => listedAs.includes(getId(entry)));
      // The list doesn't contain cancelled bets and other orders any more. Such an order still counts as found if the
      // user was told that it was carried out.
      if (own.length > 0 || isMade) found.set(id, own);
    } else if (isMade || isOpen(order)) {
      const own = list.findOwn(order, removeByIds(remaining, earlier, getId));
      if (own.length === 0) {
        // The bet or other order was cancelled before it appeared in the list. Save that it has no entry, so that it
        // doesn't get the entry of a later order.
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

/** Reads the server's list of orders, for example of bets, and returns what it shows about this one. */
export const findInList = async <Content, Entry>(kind: OrderKind<Content, Entry>, order: Order<Content>) => {
  const { list, orders, found, remaining } = await matchOrdersToList(kind, order);
  const own = found.get(order.id);
  if (own) return { own, isMissing: false, isOver: false };
  const current = orders.find(({ id }) => id === order.id) ?? order;
  const others = removeByIds(remaining, order.earlier, kind.getId);
  return { own, isMissing: list.isMissing(current, others), isOver: !!list.isOver?.(current) };
};

export type ListSearch<Content, Entry> = Awaited<ReturnType<typeof findInList<Content, Entry>>>;
