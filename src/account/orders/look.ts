import type { Fate, Order, OrderKind, OrderList } from './order';
import { noteListed, readOrders } from './sent-orders';

/** Each id stands for one entry: several may have the same. */
const leaveOut = <Entry>(
  entries: readonly Entry[],
  ids: readonly string[],
  { getId }: Pick<OrderKind<never, Entry>, 'getId'>,
) => {
  const known = [...ids];
  return entries.filter((entry) => {
    const place = known.indexOf(getId(entry));
    if (place >= 0) known.splice(place, 1);
    return place < 0;
  });
};

/** First those that were carried out, then those that the user waits for. The others can't be in the list. */
const TURNS: (Fate | undefined)[] = ['made', undefined, 'unknown', 'refused'];

const compareTurns = (one: Order, other: Order) =>
  TURNS.indexOf(one.told?.as) - TURNS.indexOf(other.told?.as) || (one.id < other.id ? -1 : 1);

/**
 * Finds sent orders in the server's list. People order the same twice on purpose, so an entry counts for one of theirs
 * only, and for the same one from then on.
 */
const findListed = <Content, Entry>(
  kind: OrderKind<Content, Entry>,
  orders: readonly Order<Content>[],
  list: OrderList<Content, Entry>,
) => {
  const known = orders.flatMap(({ listedAs = [] }) => listedAs);
  let left: readonly Entry[] = leaveOut(list.entries, known, kind);
  const found = new Map<string, readonly Entry[]>();
  for (const order of [...orders].sort(compareTurns)) {
    const { id, listedAs, earlier, told } = order;
    if (listedAs) {
      const own = list.entries.filter((entry) => listedAs.includes(kind.getId(entry)));
      found.set(id, own);
    } else if (TURNS.includes(told?.as)) {
      const own = list.findOwn(order, leaveOut(left, earlier, kind));
      if (own.length === 0) continue;
      left = left.filter((entry) => !own.includes(entry));
      found.set(id, own);
      noteListed(kind, order, own.map(kind.getId));
    }
  }
  return { found, left };
};

/** Which entries of the server's list are whose, as it stands now. `unnoted` is one that the device couldn't keep. */
export const readListed = async <Content, Entry>(
  kind: OrderKind<Content, Entry>,
  wanted: Pick<Order<Content>, 'accountId' | 'content'>,
  unnoted?: Order<Content>,
) => {
  const readNoted = () => readOrders<Content>(kind, wanted.accountId);
  const list = await kind.readList(wanted, readNoted());
  const orders = readNoted();
  if (unnoted && !orders.some(({ id }) => id === unnoted.id)) orders.push(unnoted);
  return { list, orders, ...findListed(kind, orders, list) };
};

/** What the server's list tells of an order now. */
export const look = async <Content, Entry>(kind: OrderKind<Content, Entry>, order: Order<Content>) => {
  const { list, found, left } = await readListed(kind, order, order);
  const own = found.get(order.id);
  return { own, isMissing: !own && !!list.isMissing?.(order, left), isOver: !own && !!list.isOver?.(order) };
};
