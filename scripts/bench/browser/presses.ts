import { setTimeout as pause } from 'node:timers/promises';
import type { Sandbox } from '../../../sandbox';
import type { Browser } from './browser';
import { ODD } from './live-list';
import { openPage } from './page';

declare global {
  interface Window {
    target: { x: number; y: number };
    shownAfter: Promise<number>;
  }
}

const ROUNDS = 5;
/**
 * The tabs to open before measuring, because opened tabs stay rendered and slow the app down. Home is last, because the
 * odds to press are there.
 */
const TABS = ['Sport', 'My bets', 'Casino', 'Fast games', 'Profile', 'Home'];
/** For some seconds after the start, the app loads code for other screens. Wait this long before measuring. */
const WARM_UP_MS = 3000;
/**
 * The pause between two taps. Without it, the app might still be rendering after the first tap while the second is
 * measured.
 */
const PAUSE_MS = 1000;

const signIn = (accessToken: string, refreshToken: string) => {
  localStorage.setItem('app\\accessToken', JSON.stringify(accessToken));
  localStorage.setItem('app\\refreshToken', JSON.stringify(refreshToken));
};

/**
 * Finds the first matching element that isn't covered, and stores its position for the next tap. Returns false if there
 * is no such element.
 */
const aimAt = (selector: string, text: string) =>
  [...document.querySelectorAll(selector)].some((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    window.target = { x: left + width / 2, y: top + height / 2 };
    const uppermost = document.elementFromPoint(window.target.x, window.target.y);
    return element.textContent?.includes(text) && element.contains(uppermost);
  });

/**
 * Measures the time from the next touch until the page shows an element that matches `selector` and whose text matches
 * `pattern`.
 */
const watchFor = (selector: string, pattern: string) => {
  const isShown = (element: Element) =>
    RegExp(pattern).test(element.textContent ?? '') && element.getBoundingClientRect().bottom <= innerHeight;
  window.shownAfter = new Promise((resolve) => {
    const start = ({ timeStamp }: Event) => {
      const check = () => {
        if ([...document.querySelectorAll(selector)].some(isShown)) resolve(performance.now() - timeStamp);
        else requestAnimationFrame(() => setTimeout(check));
      };
      check();
    };
    addEventListener('pointerdown', start, { capture: true, once: true });
  });
};

const isGone = (selector: string) => !document.querySelector(selector);

const openSignedIn = async (browser: Browser, { address, sessions, world }: Sandbox) => {
  const { access_token, refresh_token } = sessions.signIn(world.users()[0]?.id ?? '');
  const { open, run, sendToPage, waitFor, close } = await openPage(browser);
  const tap = async (selector: string, text = '') => {
    await waitFor(aimAt, selector, text);
    const touchPoints = [await run(() => window.target)];
    await sendToPage('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
    await sendToPage('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  await open(address, signIn, access_token, refresh_token);
  await waitFor(aimAt, '[role=dialog] [role=button]', 'Configure later');
  await pause(WARM_UP_MS);
  await tap('[role=dialog] [role=button]', 'Configure later');
  await waitFor(isGone, '[role=dialog]');
  for (const tab of TABS) {
    await tap('[role=tab]', tab);
    await pause(PAUSE_MS);
  }

  const timeTap = async (pressed: string, text: string, shown: string, pattern: string) => {
    await pause(PAUSE_MS);
    await run(watchFor, shown, pattern);
    await tap(pressed, text);
    return run(() => window.shownAfter);
  };
  return {
    timeOdd: async () => {
      const time = await timeTap(ODD, '', '[role=dialog] [dir]', '^\\d+\\.\\d+$');
      await pause(PAUSE_MS);
      await tap('[role=dialog] [aria-label=Close]');
      await waitFor(isGone, '[role=dialog]');
      await tap('[aria-pressed=true]');
      await waitFor(isGone, '[aria-pressed=true]');
      return time;
    },
    timeTab: async () => {
      await tap('[role=tab]', 'Profile');
      return timeTap('[role=tab]', 'Home', '[role=tab][aria-selected=true]', 'Home');
    },
    close,
  };
};

/**
 * Returns how many times longer the bet panel takes to appear after a press on an odd than the Home tab takes to open.
 * This ratio is similar on fast and slow computers.
 */
export const comparePresses = async (browser: Browser, app: Sandbox) => {
  let [odd, tab] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let round = 0; round < ROUNDS; round++) {
    // Open a new page in each round, because the first press on an odd is slower than later ones.
    const { timeOdd, timeTab, close } = await openSignedIn(browser, app);
    // Keep the shortest times, because other programs may have slowed down the other rounds.
    odd = Math.min(odd, await timeOdd());
    tab = Math.min(tab, await timeTab(), await timeTab());
    await close();
  }
  return odd / tab;
};
