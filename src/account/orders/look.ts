import { type Fate, type Leaving, LIST_LAG, type Order, type OrderKind } from './order';
import { isOpen, noteListed, readOrders } from './sent-orders';

/** Each id stands for one entry: several may have the same. */
const leaveOut = <Entry>(entries: readonly Entry[], ids: string[], getId: (entry: Entry) => string) => {
  const known = [...ids];
  return entries.filter((entry) => {
    const place = known.indexOf(getId(entry));
    if (place >= 0) known.splice(place, 1);
    return place < 0;
  });
};

/** First those that were carried out, then those that the user waits for. */
const TURNS: (Fate | undefined)[] = ['made', undefined, 'failed', 'unknown', 'refused'];

const compareTurns = (one: Order, other: Order) =>
  TURNS.indexOf(one.told?.as) - TURNS.indexOf(other.told?.as) || (one.id < other.id ? -1 : 1);

/**
 * Which entries of the server's list are whose, as it stands now. People order the same twice on purpose, so an entry
 * counts for one of theirs only, and for the same one from then on.
 */
export const readListed = async <Content, Entry>(
  kind: OrderKind<Content, Entry>,
  wanted: Leaving<Content> | Order<Content>,
) => {
  const { getId } = kind;
  const askedAt = Date.now();
  const list = await kind.readList(wanted, readOrders(kind, wanted.accountId));
  const orders = readOrders(kind, wanted.accountId);
  // Somebody may have emptied the device's store meanwhile.
  if ('id' in wanted && !orders.some(({ id }) => id === wanted.id)) orders.push(wanted);

  const found = new Map<string, readonly Entry[]>();
  const known = orders.flatMap(({ listedAs = [] }) => listedAs);
  let left: readonly Entry[] = leaveOut(list.entries, known, getId);
  for (const order of orders.sort(compareTurns)) {
    const { id, listedAs, earlier, told } = order;
    const isMade = told?.as === 'made';
    if (listedAs) {
      const own = list.entries.filter((entry) => listedAs.includes(getId(entry)));
      // Else it has been undone since.
      if (own.length > 0 || isMade) found.set(id, own);
    } else if (isMade || isOpen(order)) {
      const own = list.findOwn(order, leaveOut(left, earlier, getId));
      if (own.length === 0) {
        // It was undone before the list was asked: an equal entry that comes later is of another order.
        if (isMade && told.at < askedAt - LIST_LAG) noteListed(kind, order, []);
        continue;
      }
      left = left.filter((entry) => !own.includes(entry));
      found.set(id, own);
      noteListed(kind, order, own.map(getId));
    }
  }
  return { list, orders, found, left };
};

/** What the server's list tells of an order now. */
export const look = async <Content, Entry>(kind: OrderKind<Content, Entry>, order: Order<Content>) => {
  const { list, found, left } = await readListed(kind, order);
  const own = found.get(order.id);
  if (own) return { own, isMissing: false, isOver: false };
  const others = leaveOut(left, order.earlier, kind.getId);
  return { own, isMissing: !!list.isMissing?.(order, others), isOver: !!list.isOver?.(order) };
};
