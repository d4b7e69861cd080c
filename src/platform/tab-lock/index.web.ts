const pause = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

/**
 * A tab that has changed stored data keeps the data locked for this time, because other tabs see the change some
 * milliseconds late.
 */
const STORAGE_DELAY_MS = 50;
/**
 * While the app starts, `reserveTabLock` reserves the lock for renewing the access token. If the app doesn't use the
 * lock within this time, other tabs can have it.
 */
const MAX_RESERVATION_MS = 3000;

// The browser's locks prevent several tabs from doing the same thing at once, such as renewing the access token.
// Undefined on pages that were loaded without HTTPS.
const getLocks = (): LockManager | undefined => navigator.locks;

/**
 * The locks that `reserveTabLock` has requested and `withTabLock` hasn't used yet, by name. `pass` releases the lock,
 * and is undefined until the browser has granted it.
 */
const reservations = new Map<string, { pass?: () => void }>();

/**
 * Requests a lock early while the app starts, unless another tab holds the lock. Browsers take a moment to grant a
 * lock. A function that needs the lock would otherwise have to wait until all other work of the start is done.
 */
export const reserveTabLock = (name: string) => {
  const reservation: { pass?: () => void } = {};
  const isOpen = () => reservations.get(name) === reservation;
  const keep = (lock: Lock | null) =>
    lock && isOpen()
      ? new Promise<void>((resolve) => {
          reservation.pass = resolve;
          setTimeout(() => {
            if (!isOpen()) return;
            reservations.delete(name);
            resolve();
          }, MAX_RESERVATION_MS);
        })
      : undefined;
  reservations.set(name, reservation);
  getLocks()
    ?.request(name, { ifAvailable: true }, keep)
    .catch(() => {});
};

/**
 * Waits until no other tab holds the lock with this name, then calls `work`. A frozen tab loses the lock if it holds it
 * for longer than `longest` milliseconds.
 */
export const withTabLock = <Result>(name: string, longest: number, work: () => Promise<Result>) =>
  new Promise<Result>((resolve) => {
    const requestedAt = Date.now();
    let hasBegun = false;
    const begin = async () => {
      // If another tab has held the lock until now, wait a moment longer, because its last changes of stored data may
      // not be visible in this tab yet.
      if (Date.now() - requestedAt > STORAGE_DELAY_MS) await pause(STORAGE_DELAY_MS);
      if (hasBegun) return;
      hasBegun = true;
      const result = work();
      resolve(result);
      await result;
      await pause(STORAGE_DELAY_MS);
    };

    const locks = getLocks();
    const { pass } = reservations.get(name) ?? {};
    reservations.delete(name);
    if (pass || !locks) {
      void begin().finally(pass);
      return;
    }

    let holder: string | undefined;
    const findFrozen = async () => {
      if (hasBegun) return clearInterval(watch);
      const last = holder;
      const { held = [] } = await locks.query();
      holder = held.find((lock) => lock.name === name)?.clientId;
      if (holder && holder === last && !hasBegun) await locks.request(name, { steal: true }, begin);
    };
    const watch = setInterval(() => findFrozen().catch(() => {}), longest + MAX_RESERVATION_MS);
    findFrozen().catch(() => {});
    locks.request(name, begin).catch(begin);
  });
