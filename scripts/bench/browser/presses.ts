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
/** Home last: each tab that was visited stays drawn out of sight. */
const TABS = ['Sport', 'My bets', 'Casino', 'Fast games', 'Profile', 'Home'];
/** What the app still loads for other screens. */
const WARM_UP = 3000;
/** After what was pressed before. */
const CALM = 1000;

const signIn = (accessToken: string, refreshToken: string) => {
  localStorage.setItem('app\\accessToken', JSON.stringify(accessToken));
  localStorage.setItem('app\\refreshToken', JSON.stringify(refreshToken));
};

/** Aims at the first such element that a finger reaches, once there is one. */
const aimAt = (selector: string, text: string) =>
  [...document.querySelectorAll(selector)].some((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    window.target = { x: left + width / 2, y: top + height / 2 };
    const uppermost = document.elementFromPoint(window.target.x, window.target.y);
    return element.textContent?.includes(text) && element.contains(uppermost);
  });

/** Notes how long after the next touch a frame shows such an element. */
const watchFor = (selector: string, pattern: string) => {
  const isShown = (element: Element) =>
    RegExp(pattern).test(element.textContent ?? '') && element.getBoundingClientRect().bottom <= innerHeight;
  window.shownAfter = new Promise((resolve) => {
    const start = ({ timeStamp }: Event) => {
      const look = () => {
        if ([...document.querySelectorAll(selector)].some(isShown)) resolve(performance.now() - timeStamp);
        else requestAnimationFrame(() => setTimeout(look));
      };
      look();
    };
    addEventListener('pointerdown', start, { capture: true, once: true });
  });
};

const isGone = (selector: string) => !document.querySelector(selector);

const openSignedIn = async (browser: Browser, { address, sessions, world }: Sandbox) => {
  const { access_token, refresh_token } = sessions.signIn(world.users()[0]?.id ?? '');
  const { open, run, tell, waitFor, close } = await openPage(browser);
  const tap = async (selector: string, text = '') => {
    await waitFor(aimAt, selector, text);
    const touchPoints = [await run(() => window.target)];
    await tell('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
    await tell('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  await open(address, signIn, access_token, refresh_token);
  await waitFor(aimAt, '[role=dialog] [role=button]', 'Configure later');
  await pause(WARM_UP);
  await tap('[role=dialog] [role=button]', 'Configure later');
  await waitFor(isGone, '[role=dialog]');
  for (const tab of TABS) {
    await tap('[role=tab]', tab);
    await pause(CALM);
  }

  const timeTap = async (pressed: string, text: string, shown: string, pattern: string) => {
    await pause(CALM);
    await run(watchFor, shown, pattern);
    await tap(pressed, text);
    return run(() => window.shownAfter);
  };
  return {
    timeOdd: async () => {
      const time = await timeTap(ODD, '', '[role=dialog] [dir]', '^\\d+\\.\\d+$');
      await pause(CALM);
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
 * How long the bet panel takes to show the first odd that is pressed, with the way back to the home tab as 1. Later ones
 * are quicker. In turns, and of each the best: what else the machine does meanwhile hits both alike.
 */
export const comparePresses = async (browser: Browser, app: Sandbox) => {
  let [odd, tab] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let round = 0; round < ROUNDS; round++) {
    const { timeOdd, timeTab, close } = await openSignedIn(browser, app);
    odd = Math.min(odd, await timeOdd());
    tab = Math.min(tab, await timeTab(), await timeTab());
    await close();
  }
  return odd / tab;
};
