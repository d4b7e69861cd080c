// The marks are locks, because browsers release these even if they close a tab to save memory. `navigator.locks` is undefined
// on pages that were loaded without HTTPS.
const getLocks = (): LockManager | undefined => navigator.locks;

/** Marks this tab of the browser until the returned function is called, or until the user leaves the page or closes the tab. */
export const markTab = (name: string) => {
  const end = new AbortController();
  // Browsers may keep a page and its locks after the user has left it.
  addEventListener('pagehide', () => end.abort(), { signal: end.signal });
  const keep = () => new Promise((resolve) => end.signal.addEventListener('abort', resolve));
  getLocks()
    ?.request(name, { mode: 'shared', signal: end.signal }, keep)
    .catch(() => {});
  return () => end.abort();
};

/** Returns whether any tab of the app has this mark. */
export const hasMarkedTab = async (name: string) => {
  const locks = getLocks()?.query();
  // Browsers refuse the list if the user blocks cookies.
  const { held } = (await locks?.catch(() => undefined)) ?? {};
  return !!held?.some((lock) => lock.name === name);
};
