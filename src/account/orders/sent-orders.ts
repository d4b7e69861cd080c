import { decisive, list, number, oneOf, optional, record, text } from '@/api/records';
import { receive } from '@/api/records/receive';
import { onDevice } from '@/core/storage/on-device';
import { isAppVisible, untilAppVisible } from '@/platform/app-visibility';
import { getEncryptedStore, watchOtherTabs } from '@/platform/encrypted-store';
import { withTabLock } from '@/platform/tab-lock';
import { type Fate, getAge, LATEST_ARRIVAL, type Leaving, type Order, type OrderKind } from './order';

type Kind<Content> = Pick<OrderKind<Content, unknown>, 'name' | 'content'>;

/** Each has a place of its own, so that tabs don't write over each other's. */
const getKey = ({ name }: { name: string }, id = '') => `order ${name} ${id}`;

/** A format on people's devices: the next version reads what this one has written. */
const orderOf = <Content>({ content }: Kind<Content>) =>
  record({
    id: text,
    accountId: text,
    sentAt: number,
    content,
    earlier: list(text),
    listedAs: optional(list(text)),
    told: decisive(record({ as: oneOf<Fate>(), at: number })),
  });

/** What the device has refused to keep, on a full one say. */
const unkept = new Map<string, Order>();

/** Nothing if another version of the app has written it in a way that this one can't read. */
const read = <Content>(kind: Kind<Content>, key: string) =>
  (unkept.get(key) ?? receive(`order ${kind.name}`, orderOf(kind), onDevice(key).read())) as
    | Order<Content>
    | undefined;

const getKeys = (kind: { name: string }) =>
  [...new Set([...getEncryptedStore().getAllKeys(), ...unkept.keys()])].filter((key) =>
    key.startsWith(getKey(kind)),
  );

/** Those of which the user may still be told, and those that ended a while ago. They outlive the app. */
export const readOrders = <Content>(kind: Kind<Content>, accountId: string) =>
  getKeys(kind)
    .flatMap((key) => read(kind, key) ?? [])
    .filter((order) => order.accountId === accountId);

export const readOrder = <Content>(kind: Kind<Content>, { id }: Order<Content>) =>
  read(kind, getKey(kind, id));

/** Nobody knows for sure what became of it. */
export const isInDoubt = (fate?: Fate) => fate === 'unknown' || fate === 'failed';

const isSettled = (told: Order['told']) => !!told && !isInDoubt(told.as);

/** The device may fill up before an order's fate is known: then it still takes what is no longer than before. */
const keepRoom = ({ told }: Order) => ' '.repeat(!told ? 200 : isInDoubt(told.as) ? 100 : 0);

const keep = (kind: { name: string }, order: Order) => {
  const key = getKey(kind, order.id);
  if (onDevice<Order & { room: string }>(key).keep({ ...order, room: keepRoom(order) })) {
    unkept.delete(key);
    return;
  }
  unkept.set(key, order);
  // Or each start would tell of it again.
  const kept = onDevice<Order>(key).read();
  if (isSettled(order.told) && !isSettled(kept?.told)) onDevice(key).forget();
};

/** The user waits, or what he was told may have to be put right. */
export const isOpen = ({ told }: Pick<Order, 'told'>) =>
  !told || (!told.isClosed && (told.as === 'refused' || isInDoubt(told.as)));

/** In milliseconds. An equal entry in the list may be an order that was carried out for so long. */
const MEMORY = 2 * LATEST_ARRIVAL;
/** Another version of the app may come back to what this one can't read. */
const LONGEST_STAY = 7 * 86_400_000;

/** An open one may be looked up after a long sleep, and must not be taken for one that was carried out since. */
export const forgetOldOrders = <Content>(kind: Kind<Content>, accountId: string) => {
  for (const key of getKeys(kind)) {
    const sentAt = Number.parseInt(key.slice(getKey(kind).length), 10);
    if (!read(kind, key) && getAge(sentAt) > LONGEST_STAY) onDevice(key).forget();
  }
  const orders = readOrders(kind, accountId);
  if (orders.some(isOpen)) return;
  for (const { id, told } of orders) {
    if (!told || getAge(told.at) <= MEMORY) continue;
    unkept.delete(getKey(kind, id));
    onDevice(getKey(kind, id)).forget();
  }
};

/** By id, this tab's turns to tell of an order. Each gives what ends it, once it has come. */
const turns = new Map<string, Promise<() => void>>();
/** Ids of those whose user is told in this tab. */
const ours = new Set<string>();

/** One tab tells of an order: the one that has sent it, as long as it is open. */
export const waitForTurn = (kind: { name: string }, { id }: Pick<Order, 'id'>) => {
  const turn =
    turns.get(id) ??
    new Promise<() => void>((hasCome) => {
      const ask = () =>
        withTabLock(getKey(kind, id), LATEST_ARRIVAL, async () => {
          // He may look at another tab by now.
          if (!ours.has(id) && !isAppVisible()) return void untilAppVisible().then(ask);
          ours.add(id);
          await new Promise<void>(hasCome);
        });
      void ask();
    });
  turns.set(id, turn);
  return turn;
};

/** Calls for each open order that another tab has noted, or told of. Ends with the call of what it gives. */
export const watchOrdersElsewhere = <Content>(
  kind: Kind<Content>,
  accountId: string,
  onChange: (order: Order<Content>) => void,
) =>
  watchOtherTabs(({ key, isRemoved }) => {
    const order = !isRemoved && key?.startsWith(getKey(kind)) ? read(kind, key) : undefined;
    if (order?.accountId === accountId && isOpen(order) && !turns.has(order.id)) onChange(order);
  });

/** The same order, whose user waits for it in another tab. */
export const findTwin = <Content>(
  kind: Kind<Content> & Pick<OrderKind<Content, unknown>, 'isSame'>,
  { accountId, content }: Leaving<Content>,
) =>
  readOrders(kind, accountId).find(
    (order) => !order.told && !ours.has(order.id) && kind.isSame(content, order.content),
  );

/** Notes an order that leaves now. */
export const noteOrder = <Content>(
  kind: { name: string },
  leaving: Leaving<Content> & Pick<Order, 'earlier'>,
) => {
  const sentAt = Date.now();
  const order: Order<Content> = { ...leaving, id: `${sentAt} ${Math.random()}`, sentAt };
  ours.add(order.id);
  // First, or another tab that hears of it could be quicker.
  void waitForTurn(kind, order);
  keep(kind, order);
  return order;
};

/** Notes under which ids an order is listed. */
export const noteListed = <Content>(kind: Kind<Content>, order: Order<Content>, listedAs: string[]) => {
  const noted = readOrder(kind, order);
  if (noted) keep(kind, { ...noted, listedAs });
};

/** It is up to nobody any more to tell of an order. */
export const endTurn = <Content>(kind: Kind<Content>, { id, accountId }: Order<Content>) => {
  void turns.get(id)?.then((end) => end());
  // Not as one leaves: by these it tells others' entries from its own.
  forgetOldOrders(kind, accountId);
};

/** The user has logged out: he may come back in another tab. */
export const endAllTurns = () => {
  for (const turn of turns.values()) void turn.then((end) => end());
  turns.clear();
  ours.clear();
};

/**
 * Notes what became of an order. `isNews` tells whether the user is to hear it: who knows that it was carried out hears
 * nothing else, be it from another tab. `noted` is the order as it is kept from now on.
 */
export const noteFate = <Content>(kind: Kind<Content>, order: Order<Content>, as: Fate) => {
  const before = readOrder(kind, order) ?? order;
  const last = before.told?.as;
  const isNews = as === 'made' ? last !== 'made' : !last || (isInDoubt(last) && !isInDoubt(as));
  const told = before.told?.as === 'made' ? before.told : { as, at: Date.now(), insteadOf: last };
  const noted = { ...before, told };
  keep(kind, noted);
  if (!isOpen(noted)) endTurn(kind, order);
  return { isNews, noted };
};

/** Nobody looks for it any more: what the user was told of it last holds. */
export const closeOrder = <Content>(kind: Kind<Content>, order: Order<Content>) => {
  const noted = readOrder(kind, order);
  if (noted) keep(kind, { ...noted, told: { as: 'unknown', at: Date.now(), ...noted.told, isClosed: true } });
  endTurn(kind, order);
};
