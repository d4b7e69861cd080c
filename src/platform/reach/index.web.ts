/**
 * A browser's frame reports a page that nobody sent like any other, so the address is asked for beside it. Without
 * its query: a launch token may work only once.
 */
export const isReachable = (address: string): Promise<boolean> =>
  fetch(address.replace(/[?#].*/s, ''), { mode: 'no-cors', credentials: 'omit', cache: 'no-store' }).then(
    () => true,
    () => false,
  );
