declare const requestIdleCallback: ((then: () => void, options: { timeout: number }) => number) | undefined;

/**
 * Browsers wait no longer than this, because a busy device or a hidden tab may never be idle. React Native ignores
 * this limit.
 */
const MAX_WAIT_MS = 3000;

/**
 * Browsers without `requestIdleCallback` don't report when they are idle. Wait for this time instead, so that they can
 * render the page first.
 */
const PAUSE_MS = 200;

/**
 * Resolves when the app has no urgent work, such as rendering. In browsers, this takes three seconds at most, but on a
 * busy phone it may take minutes. So don't let users wait for it.
 */
export const idle = () =>
  new Promise<void>((resolve) => {
    if (typeof requestIdleCallback === 'function')
      requestIdleCallback(() => resolve(), { timeout: MAX_WAIT_MS });
    else setTimeout(resolve, PAUSE_MS);
  });
