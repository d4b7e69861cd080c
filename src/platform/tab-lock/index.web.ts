const pause = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

/** What a tab has stored reaches the others some milliseconds later. Its turn lasts until then: a tab alone never waits. */
const TIME_TO_SETTLE = 50;
/** So long a page may take from its script's first line until it needs the turn that it has asked for. */
const LONGEST_RESERVATION = 3000;

// A page that came over plain http knows no turns.
const getLocks = (): LockManager | undefined => navigator.locks;

/** By name. Who has a turn passes it on. */
const reservations = new Map<string, { pass?: () => void }>();

/**
 * Asks for a turn before there is anything to do in it, unless it is another tab's. The browser takes a moment to give
 * one, and whatever else the app asks for at its start would leave first.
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
          }, LONGEST_RESERVATION);
        })
      : undefined;
  reservations.set(name, reservation);
  getLocks()
    ?.request(name, { ifAvailable: true }, keep)
    .catch(() => {});
};

/** Has the tabs of the app do something one after another. One that is frozen in its turn loses it after the longest time. */
export const withTabLock = <Result>(name: string, longest: number, work: () => Promise<Result>) =>
  new Promise<Result>((resolve) => {
    const askedAt = Date.now();
    let hasBegun = false;
    const begin = async () => {
      // A busy page may hear of its turn before it hears of what was stored in the last one.
      if (Date.now() - askedAt > TIME_TO_SETTLE) await pause(TIME_TO_SETTLE);
      if (hasBegun) return;
      hasBegun = true;
      const result = work();
      resolve(result);
      await result;
      await pause(TIME_TO_SETTLE);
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
    const watch = setInterval(() => findFrozen().catch(() => {}), longest + LONGEST_RESERVATION);
    findFrozen().catch(() => {});
    locks.request(name, begin).catch(begin);
  });
