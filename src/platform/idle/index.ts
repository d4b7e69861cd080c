declare const requestIdleCallback: ((then: () => void, options: { timeout: number }) => number) | undefined;

/** For a device that always has something to do, and a page out of sight. */
const LONGEST_WAIT = 3000;

/** What a browser without a notion of idleness is given to draw what is due. */
const PAUSE = 200;

/** Resolves when the device has nothing else to do, or some seconds later. */
export const idle = () =>
  new Promise<void>((resolve) => {
    if (typeof requestIdleCallback === 'function')
      requestIdleCallback(() => resolve(), { timeout: LONGEST_WAIT });
    else setTimeout(resolve, PAUSE);
  });
