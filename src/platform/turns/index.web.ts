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
export const reserveTurn = (name: string) => {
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

/** The one whose turn it is may be frozen, or have asked a server that never answers. */
const waitForTurn = async (locks: LockManager, name: string, longest: number, begin: () => Promise<void>) => {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), longest);
  let hasBegun = false;
  const start = () => {
    hasBegun = true;
    return begin();
  };
  try {
    await locks.request(name, { signal: patience.signal }, start);
  } catch {
    if (!hasBegun) await locks.request(name, { steal: true }, start).catch(() => {});
  }
  clearTimeout(timer);
};

/** Has the tabs of the app do something one after another. None waits for longer than told. */
export const inTurn = async <Result>(name: string, longest: number, work: () => Promise<Result>) => {
  const locks = getLocks();
  if (!locks) return work();
  const results: Promise<Result>[] = [];
  const begin = async () => {
    const result = work();
    results.push(result);
    await Promise.race([result.then(() => pause(TIME_TO_SETTLE)), pause(longest)]);
  };
  const { pass } = reservations.get(name) ?? {};
  reservations.delete(name);
  if (pass) void begin().finally(pass);
  else await waitForTurn(locks, name, longest, begin);
  return results[0] ?? work();
};
