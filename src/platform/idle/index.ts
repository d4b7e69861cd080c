declare const requestIdleCallback: ((then: () => void) => number) | undefined;

/** What a browser without a notion of idleness is given to draw what is due. */
const PAUSE = 200;

/** Resolves when the device has nothing else to do. */
export const idle = () =>
  new Promise<void>((resolve) => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve());
    else setTimeout(resolve, PAUSE);
  });
