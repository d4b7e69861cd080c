const pause = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

/** What a tab has stored reaches the others some milliseconds later. Its turn lasts until then: a tab alone never waits. */
const TIME_TO_SETTLE = 50;

/**
 * Has the tabs of the app do something one after another. None waits for longer than told: the one whose turn it is may
 * be frozen, or have asked a server that never answers. A page that came over plain http knows no turns.
 */
export const inTurn = async <Result>(name: string, longest: number, work: () => Promise<Result>) => {
  const locks: LockManager | undefined = navigator.locks;
  if (!locks) return work();
  let result: Promise<Result> | undefined;
  const begin = async () => {
    result = work();
    await Promise.race([result.then(() => pause(TIME_TO_SETTLE)), pause(longest)]);
  };
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), longest);
  try {
    await locks.request(name, { signal: patience.signal }, begin);
  } catch {
    if (!result) await locks.request(name, { steal: true }, begin).catch(() => {});
  }
  clearTimeout(timer);
  return result ?? work();
};
