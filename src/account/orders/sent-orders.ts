import { onDevice } from '@/core/storage/on-device';
import { getEncryptedStore } from '@/platform/encrypted-store';
import { inTurn } from '@/platform/turns';
import { type Fate, getAge, LATEST_ARRIVAL, type Order } from './order';

type Kind = { name: string };

/** Each has a place of its own, so that tabs don't write over each other's. */
const getKey = ({ name }: Kind, id = '') => `order ${name} ${id}`;

const read = <Content>(key: string) => onDevice<Order<Content>>(key).read() as Order<Content> | undefined;

/** Those of which the user may still be told, and those that ended a while ago. They outlive the app. */
export const readOrders = <Content>(kind: Kind, accountId: string) =>
  getEncryptedStore()
    .getAllKeys()
    .filter((key) => key.startsWith(getKey(kind)))
    .flatMap((key) => read<Content>(key) ?? [])
    .filter((order) => order.accountId === accountId);

const readOrder = <Content>(kind: Kind, { id }: Order<Content>) => read<Content>(getKey(kind, id));

const keep = (kind: Kind, order: Order) => onDevice<Order>(getKey(kind, order.id)).keep(order);

/** The user waits, or what he was told may have to be put right. */
export const isOpen = ({ told }: Pick<Order, 'told'>) =>
  !told || told.as === 'refused' || told.as === 'unknown';

/** In milliseconds. An equal entry in the list may be an order that was carried out for so long. */
const MEMORY = 2 * LATEST_ARRIVAL;

/** An open one may be looked up after a long sleep, and must not be taken for one that was carried out since. */
export const forgetOldOrders = (kind: Kind, accountId: string) => {
  const orders = readOrders(kind, accountId);
  if (orders.some(isOpen)) return;
  for (const { id, told } of orders) {
    if (told && getAge(told.at) > MEMORY) onDevice(getKey(kind, id)).forget();
  }
};

/** By id, this tab's turns to tell of an order. Each gives what ends it, once it has come. */
const turns = new Map<string, Promise<() => void>>();

const waitForTurn = (kind: Kind, { id }: Order) => {
  const turn =
    turns.get(id) ??
    new Promise<() => void>((hasCome) => {
      void inTurn(getKey(kind, id), LATEST_ARRIVAL, () => new Promise<void>(hasCome));
    });
  turns.set(id, turn);
  return turn;
};

/**
 * Waits until it is up to this tab to tell of an order: the one that has sent it may be open still. Gives the order as it
 * is noted by then. Nothing if there is no more to tell.
 */
export const takeCharge = async <Content>(kind: Kind, order: Order<Content>) => {
  await waitForTurn(kind, order);
  const noted = readOrder(kind, order);
  return noted && isOpen(noted) ? noted : undefined;
};

/** Notes an order that leaves now. */
export const noteOrder = <Content>(
  kind: Kind,
  leaving: Pick<Order<Content>, 'accountId' | 'content' | 'earlier'>,
) => {
  const sentAt = Date.now();
  const order: Order<Content> = { ...leaving, id: `${sentAt} ${Math.random()}`, sentAt };
  keep(kind, order);
  void waitForTurn(kind, order);
  return order;
};

/** Notes under which ids an order is listed. */
export const noteListed = (kind: Kind, order: Order, listedAs: string[]) => {
  const noted = readOrder(kind, order);
  if (noted) keep(kind, { ...noted, listedAs });
};

/**
 * Notes what became of an order. `isNews` tells whether the user is to hear it: who knows that it was carried out hears
 * nothing else, be it from another tab. `open` is the order if that may have to be put right.
 */
export const noteFate = <Content>(kind: Kind, order: Order<Content>, as: Fate) => {
  const noted = readOrder(kind, order) ?? order;
  const last = noted.told?.as;
  const isNews = as === 'made' ? last !== 'made' : !last || last === 'unknown';
  const told = last === 'made' ? noted.told : { as, at: Date.now(), insteadOf: last };
  const changed = { ...noted, told };
  keep(kind, changed);
  if (isOpen(changed)) return { isNews, open: changed };
  void turns.get(order.id)?.then((end) => end());
  // Not as one leaves: by these it tells others' entries from its own.
  forgetOldOrders(kind, order.accountId);
  return { isNews };
};
