import { setTimeout as pause } from 'node:timers/promises';
import { startTestSandbox } from '../../../sandbox/server/testing';
import type { Browser } from './browser';
import { openLiveList } from './live-list';

declare global {
  interface Window {
    longTasks: PerformanceEntry[];
  }
}

/** What the app still loads for other screens. */
const WARM_UP = 5000;
const ROUNDS = 3;
const FLING = { x: 200, y: 600, yDistance: -8000, speed: 2000, gestureSourceType: 'mouse' };

/** Of more than 50 milliseconds. */
const watchLongTasks = () => {
  window.longTasks = [];
  const { longTasks } = window;
  new PerformanceObserver((list) => longTasks.push(...list.getEntries())).observe({ type: 'longtask' });
};

const getPlace = () =>
  Math.max(...Array.from(document.querySelectorAll('div'), ({ scrollTop }) => scrollTop));

const scrollToTop = () => {
  for (const list of document.querySelectorAll('div')) list.scrollTop = 0;
};

/**
 * How many tasks keep the page from answering a finger for more than 50 ms, on the way through the whole live list.
 * The best of some rounds: others have longer ones only because the machine is busy.
 */
export const countLongTasks = async (browser: Browser, appFolder: string) => {
  const { address, stop } = await startTestSandbox({ scenario: 'crowded', appFolder });
  const { run, tell, close } = await openLiveList(browser, address);
  await pause(WARM_UP);
  const scrollThrough = async () => {
    await run(watchLongTasks);
    for (let last = -1, place = 0; place > last; last = place, place = await run(getPlace)) {
      await tell('Input.synthesizeScrollGesture', FLING);
    }
    return run(() => window.longTasks.length);
  };
  let fewest = Number.POSITIVE_INFINITY;
  for (let round = 0; round < ROUNDS && fewest > 0; round++) {
    fewest = Math.min(fewest, await scrollThrough());
    await run(scrollToTop);
  }
  await close();
  await stop();
  return fewest;
};
