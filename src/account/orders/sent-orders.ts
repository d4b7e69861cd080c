import { onDevice } from '@/core/storage/on-device';
import { getEncryptedStore } from '@/platform/encrypted-store';
import { inTurn } from '@/platform/turns';
import { type Fate, getAge, LATEST_ARRIVAL, type Order } from './order';

/** Each has a place of its own, so that tabs don't write over each other's. */
const getPrefix = (kind: string) => `order ${kind} `;

type Kind = { name: string };
const placeOf = <Content>({ name }: Kind, id: string) => onDevice<Order<Content>>(getPrefix(name) + id);

/** Those of which the user may still be told, and those that ended a while ago. They outlive the app. */
export const readOrders = <Content>(kind: Kind, accountId: string) => {
  const prefix = getPrefix(kind.name);
  return getEncryptedStore()
    .getAllKeys()
    .filter((key) => key.startsWith(prefix))
    .flatMap((key) => (onDevice<Order<Content>>(key).read() as Order<Content> | undefined) ?? [])
    .filter((order) => order.accountId === accountId);
};

export const readOrder = <Content>(kind: Kind, { id }: Order<Content>) =>
  placeOf<Content>(kind, id).read() as Order<Content> | undefined;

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
    if (told && getAge(told.at) > MEMORY) placeOf(kind, id).forget();
  }
};

/** By id, what ends this tab's charge of an order. */
const charges = new Map<string, () => void>();

const waitForTurn = ({ name }: Kind, { id }: Pick<Order, 'id'>) =>
  new Promise<void>((begin) => {
    if (charges.has(id)) {
      begin();
      return;
    }
    const end = new Promise<void>((resolve) => charges.set(id, resolve));
    void inTurn(getPrefix(name) + id, LATEST_ARRIVAL, () => {
      begin();
      return end;
    });
  });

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
  { accountId, content, earlier }: Pick<Order<Content>, 'accountId' | 'content' | 'earlier'>,
) => {
  const sentAt = Date.now();
  const order: Order<Content> = { id: `${sentAt} ${Math.random()}`, accountId, sentAt, content, earlier };
  placeOf<Content>(kind, order.id).keep(order);
  void waitForTurn(kind, order);
  return order;
};

/** Notes under which ids an order is listed. */
export const noteListed = (kind: Kind, order: Order, listedAs: string[]) => {
  const noted = readOrder(kind, order);
  if (noted) placeOf(kind, order.id).keep({ ...noted, listedAs });
};

/**
 * Notes what became of an order. `isNews` tells whether the user is to hear it: who knows that it was carried out hears
 * nothing else, be it from another tab. `open` is the order if that may have to be put right.
 */
export const noteFate = <Content>(kind: Kind, order: Order<Content>, as: Fate) => {
  const noted = readOrder(kind, order) ?? order;
  const last = noted.told?.as;
  const isKnown = last === 'made';
  const changed = isKnown ? noted : { ...noted, told: { as, at: Date.now(), insteadOf: last } };
  if (!isKnown) placeOf<Content>(kind, order.id).keep(changed);
  const open = isOpen(changed) ? changed : undefined;
  if (!open) {
    charges.get(order.id)?.();
    // Not as one leaves: by these it tells others' entries from its own.
    forgetOldOrders(kind, order.accountId);
  }
  return { isNews: !isKnown && (!last || last === 'unknown' || as === 'made'), open };
};
