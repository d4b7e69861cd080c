import type { Fate, Order, OrderKind } from './order';
import { noteListed, readOrders } from './sent-orders';

/** Each id stands for one entry: several may have the same. */
const leaveOut = <Entry>(entries: readonly Entry[], ids: string[], getId: (entry: Entry) => string) => {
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
 * Which entries of the server's list are whose, as it stands now. People order the same twice on purpose, so an entry
 * counts for one of theirs only, and for the same one from then on. `unnoted` is one that the device couldn't keep.
 */
export const readListed = async <Content, Entry>(
  kind: OrderKind<Content, Entry>,
  wanted: Pick<Order<Content>, 'accountId' | 'content'>,
  unnoted?: Order<Content>,
) => {
  const { getId } = kind;
  const readNoted = () => readOrders<Content>(kind, wanted.accountId);
  const list = await kind.readList(wanted, readNoted());
  const orders = readNoted();
  if (unnoted && !orders.some(({ id }) => id === unnoted.id)) orders.push(unnoted);

  const found = new Map<string, readonly Entry[]>();
  const known = orders.flatMap(({ listedAs = [] }) => listedAs);
  let left: readonly Entry[] = leaveOut(list.entries, known, getId);
  for (const order of orders.sort(compareTurns)) {
    const { id, listedAs, earlier, told } = order;
    if (listedAs) {
      const own = list.entries.filter((entry) => listedAs.includes(getId(entry)));
      found.set(id, own);
    } else if (TURNS.includes(told?.as)) {
      const own = list.findOwn(order, leaveOut(left, earlier, getId));
      if (own.length === 0) continue;
      left = left.filter((entry) => !own.includes(entry));
      found.set(id, own);
      noteListed(kind, order, own.map(getId));
    }
  }
  return { list, orders, found, left };
};

/** What the server's list tells of an order now. */
export const look = async <Content, Entry>(kind: OrderKind<Content, Entry>, order: Order<Content>) => {
  const { list, found, left } = await readListed(kind, order, order);
  const own = found.get(order.id);
  return { own, isMissing: !own && !!list.isMissing?.(order, left), isOver: !own && !!list.isOver?.(order) };
};
