declare const requestIdleCallback: ((then: () => void, options: { timeout: number }) => number) | undefined;

/** `idle` waits no longer than this, because a busy device or a hidden browser tab may never be idle. */
const MAX_WAIT_MS = 3000;

/**
 * Browsers without `requestIdleCallback` don't report when they are idle. Wait for this time instead, so that they can
 * render the page first.
 */
const PAUSE_MS = 200;

/** Resolves when the app has no urgent work, such as rendering, but after three seconds at the latest. */
export const idle = () =>
  new Promise<void>((resolve) => {
    if (typeof requestIdleCallback === 'function')
      requestIdleCallback(() => resolve(), { timeout: MAX_WAIT_MS });
    else setTimeout(resolve, PAUSE_MS);
  });
