import { decisive, list, number, oneOf, optional, record, text } from '@/api/records';
import { receive } from '@/api/records/receive';
import { onDevice } from '@/core/storage/on-device';
import { write } from '@/core/storage/write';
import { isAppVisible, untilAppVisible } from '@/platform/app-visibility';
import { getEncryptedStore, watchOtherTabs } from '@/platform/encrypted-store';
import { withTabLock } from '@/platform/tab-lock';
import {
  getAge,
  getLatestSendingTime,
  getMeaning,
  isInDoubt,
  LATEST_ARRIVAL_MS,
  type Order,
  type OrderDraft,
  type OrderKind,
  type OrderStatus,
} from './order';

type Kind<Content> = Pick<OrderKind<Content, unknown>, 'name' | 'content'>;

/** Each bet or other order has its own storage key, so that tabs don't overwrite each other's orders. */
const getKey = ({ name }: { name: string }, id = '') => `order ${name} ${id}`;

/** The stored format. Other versions of the app must be able to read it. */
const orderOf = <Content>({ content }: Kind<Content>) =>
  record({
    id: text,
    accountId: text,
    sentAt: number,
    wokeAt: optional(number),
    content,
    earlier: list(text),
    listedAs: optional(list(text)),
    told: decisive(record({ as: oneOf<OrderStatus>(), at: number })),
  });

/**
 * Bets and other orders that couldn't be stored, for example because the device is full. They are lost when the app
 * closes.
 */
const unsaved = new Map<string, Order>();

/**
 * Reads a bet or other order from storage. Returns undefined if another version of the app has written it in an unknown
 * format.
 */
const read = <Content>(kind: Kind<Content>, key: string) =>
  (unsaved.get(key) ?? receive(`order ${kind.name}`, orderOf(kind), onDevice(key).read())) as
    | Order<Content>
    | undefined;

const getKeys = (kind: { name: string }) =>
  [...new Set([...getEncryptedStore().getAllKeys(), ...unsaved.keys()])].filter((key) =>
    key.startsWith(getKey(kind)),
  );

/** Returns the account's unfinished bets and other orders, and those that were finished recently. */
export const readOrders = <Content>(kind: Kind<Content>, accountId: string) =>
  getKeys(kind)
    .flatMap((key) => read(kind, key) ?? [])
    .filter((order) => order.accountId === accountId);

export const readOrder = <Content>(kind: Kind<Content>, { id }: Order<Content>) =>
  read(kind, getKey(kind, id));

/**
 * Returns the milliseconds since the device may have sent a bet or other order. Reads the stored order, because the
 * device may have slept since the order was read last.
 */
export const getSendingAge = <Content>(kind: Kind<Content>, order: Order<Content>) =>
  getAge(getLatestSendingTime(readOrder(kind, order) ?? order));

const isSettled = (told: Order['told']) => !!told && !isInDoubt(told.as);

/**
 * Spaces at the end of a newly stored bet or other order. They leave room for its later updates, in case the device is
 * full by then.
 */
const RESERVED_LENGTH = 200;

const writeRecord = (key: string, order: Order) => {
  const text = JSON.stringify(order);
  const reserved = getEncryptedStore().getString(key)?.length ?? text.length + RESERVED_LENGTH;
  return write((store) => store.set(key, text.padEnd(reserved)));
};

const save = (kind: { name: string }, order: Order) => {
  const key = getKey(kind, order.id);
  if (writeRecord(key, order)) {
    unsaved.delete(key);
    return;
  }
  unsaved.set(key, order);
  // The final result couldn't be stored. Delete the older version of the bet or other order from the device, because
  // every start of the app would otherwise notify the user of its result again.
  const stored = onDevice<Order>(key).read();
  if (isSettled(order.told) && !isSettled(stored?.told)) onDevice(key).forget();
};

/** Whether the user still waits for the result, or was told a result that may be wrong. */
export const isOpen = ({ told }: Pick<Order, 'told'>) =>
  !told || (!told.isClosed && getMeaning(told.as).mayChange);

/**
 * Finished bets and other orders are kept for this time, so that the app doesn't mistake them for newer ones in the
 * server's list.
 */
const KEEP_FINISHED_MS = 2 * LATEST_ARRIVAL_MS;
/**
 * Bets and other orders that this version of the app can't read are kept for this time, because the user may return to
 * the version that has written them.
 */
const KEEP_UNREADABLE_MS = 7 * 86_400_000;

/**
 * Deletes old bets and other orders. Deletes none while the result of one is uncertain, because the app needs the old
 * ones to recognise it in the server's list.
 */
export const forgetOldOrders = <Content>(kind: Kind<Content>, accountId: string) => {
  for (const key of getKeys(kind)) {
    const sentAt = Number.parseInt(key.slice(getKey(kind).length), 10);
    if (!read(kind, key) && getAge(sentAt) > KEEP_UNREADABLE_MS) onDevice(key).forget();
  }
  const orders = readOrders(kind, accountId);
  if (orders.some(isOpen)) return;
  for (const { id, told } of orders) {
    if (!told || getAge(told.at) <= KEEP_FINISHED_MS) continue;
    unsaved.delete(getKey(kind, id));
    onDevice(getKey(kind, id)).forget();
  }
};

/**
 * The locks that this tab has requested, by the id of the bet or other order. Each promise resolves to the function
 * that releases the lock.
 */
const locks = new Map<string, Promise<() => void>>();
/** Ids of the bets and other orders whose results this tab reports. */
const ownIds = new Set<string>();
/** Ids of the bets and other orders that this tab has sent since the user has opened the app or logged in. */
const sentIds = new Set<string>();

/**
 * Waits until this tab may report the result of a bet or other order. The tab that has sent the order keeps the lock
 * until the result is final. If that tab is closed before, a visible tab gets the lock.
 */
export const lockOrder = (kind: { name: string }, { id }: Pick<Order, 'id'>) => {
  const lock =
    locks.get(id) ??
    new Promise<() => void>((resolve) => {
      const request = () =>
        withTabLock(getKey(kind, id), LATEST_ARRIVAL_MS, async () => {
          // Let a visible tab report the result, and try again once this tab is visible.
          if (!ownIds.has(id) && !isAppVisible()) return void untilAppVisible().then(request);
          ownIds.add(id);
          await new Promise<void>((release) => resolve(release));
        });
      void request();
    });
  locks.set(id, lock);
  return lock;
};

/**
 * Calls `onChange` when another tab saves a bet or other order that has no final result yet. Returns the function that
 * stops listening.
 */
export const watchOrdersOfOtherTabs = <Content>(
  kind: Kind<Content>,
  accountId: string,
  onChange: (order: Order<Content>) => void,
) =>
  watchOtherTabs(({ key, isRemoved }) => {
    const order = !isRemoved && key?.startsWith(getKey(kind)) ? read(kind, key) : undefined;
    if (order?.accountId === accountId && isOpen(order) && !locks.has(order.id)) onChange(order);
  });

/**
 * Returns an equal bet or other order whose result the user doesn't know yet, and that was sent by another tab or
 * before a restart of the app.
 */
export const findSameUnreported = <Content>(
  kind: Kind<Content> & Pick<OrderKind<Content, unknown>, 'isSame' | 'isMadeOnce'>,
  { accountId, content }: OrderDraft<Content>,
) => {
  const ignoredIds = kind.isMadeOnce ? ownIds : sentIds;
  return readOrders(kind, accountId).find(
    (order) => !order.told && !ignoredIds.has(order.id) && kind.isSame(content, order.content),
  );
};

/** Whether this tab has told the user that a bet or other order was carried out. */
export const isReportedHere = <Content>(kind: Kind<Content>, order: Order<Content>) =>
  ownIds.has(order.id) && readOrder(kind, order)?.told?.as === 'made';

/** Saves a bet or other order on the device right before it is sent. */
export const saveNewOrder = <Content>(
  kind: { name: string },
  draft: OrderDraft<Content> & Pick<Order, 'earlier'>,
) => {
  const sentAt = Date.now();
  const order: Order<Content> = { ...draft, id: `${sentAt} ${Math.random()}`, sentAt };
  ownIds.add(order.id);
  sentIds.add(order.id);
  // Request the lock before saving, because other tabs request it as soon as they see the stored bet or other order.
  void lockOrder(kind, order);
  save(kind, order);
  return order;
};

/** Updates a bet or other order in storage, unless it was deleted. */
export const updateOrder = <Content>(
  kind: Kind<Content>,
  order: Order<Content>,
  changes: Pick<Order, 'listedAs'> | Pick<Order, 'wokeAt'>,
) => {
  const saved = readOrder(kind, order);
  if (saved) save(kind, { ...saved, ...changes });
};

/** Releases the lock of a bet or other order whose final result is known. */
export const releaseOrder = <Content>(kind: Kind<Content>, { id, accountId }: Order<Content>) => {
  void locks.get(id)?.then((release) => release());
  // Old bets and other orders are deleted here and not before sending, because the app needs them to recognise a new
  // one in the server's list.
  forgetOldOrders(kind, accountId);
};

/**
 * Called after a log-out. Releases the locks of the bets and other orders that this tab has sent. If the user logs in
 * again in another tab, that tab can then report their results.
 */
export const releaseAllOrders = () => {
  for (const lock of locks.values()) void lock.then((release) => release());
  locks.clear();
  ownIds.clear();
  sentIds.clear();
};

/**
 * Saves what became of a bet or other order, and returns the saved order. `isNewResult` says whether the user must be
 * notified. The result "made" is final: no later result replaces it.
 */
export const saveOrderStatus = <Content>(kind: Kind<Content>, order: Order<Content>, as: OrderStatus) => {
  const before = readOrder(kind, order) ?? order;
  const last = before.told?.as;
  const isNewResult = as === 'made' ? last !== 'made' : !last || (isInDoubt(last) && !isInDoubt(as));
  const told = before.told?.as === 'made' ? before.told : { as, at: Date.now(), insteadOf: last };
  const saved = { ...before, told };
  save(kind, saved);
  if (!isOpen(saved)) releaseOrder(kind, order);
  return { isNewResult, saved };
};

/** Ends the search for a newer result. The result that the user was told last stays. */
export const closeOrder = <Content>(kind: Kind<Content>, order: Order<Content>) => {
  const saved = readOrder(kind, order);
  if (saved) save(kind, { ...saved, told: { as: 'unknown', at: Date.now(), ...saved.told, isClosed: true } });
  releaseOrder(kind, order);
};
