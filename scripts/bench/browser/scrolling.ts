import { setTimeout as pause } from 'node:timers/promises';
import type { Browser } from './browser';
import { openLiveList } from './live-list';
import { openPage, type Page } from './page';

/** For some seconds after the start, the app loads code for other screens. Wait this long before measuring. */
const WARM_UP_MS = 5000;
const ROUNDS = 4;
const FLING = { x: 200, y: 600, yDistance: -8000, speed: 2000, gestureSourceType: 'mouse' };

const hasRows = () => document.querySelectorAll('#root [dir]').length > 1;

const openPlainList = async (browser: Browser, address: string) => {
  const page = await openPage(browser);
  await page.open(`${address}/list`, () => {});
  await page.waitFor(hasRows);
  return page;
};

const scrollToTop = () => {
  for (const list of document.querySelectorAll('div')) list.scrollTop = 0;
};

/** Scrolls fast down the page. Returns for how many seconds this keeps the browser busy. */
const measureFling = async ({ sendToPage, run }: Page) => {
  const getBusyTime = async () => {
    const { metrics } = await sendToPage<{ metrics: { name: string; value: number }[] }>(
      'Performance.getMetrics',
    );
    return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN;
  };
  await run(scrollToTop);
  await pause(1000);
  const start = await getBusyTime();
  await sendToPage('Input.synthesizeScrollGesture', FLING);
  return (await getBusyTime()) - start;
};

/**
 * Returns how long the browser is busy while it scrolls a list of live matches, divided by the same time for a list of
 * plain text. Scrolls each list several times and uses the shortest time, because other programs may slow the browser
 * down.
 */
export const compareScrolling = async (browser: Browser, app: string, emptyApp: string) => {
  const pages = [await openLiveList(browser, app), await openPlainList(browser, emptyApp)] as const;
  await pause(WARM_UP_MS);
  for (const { sendToPage } of pages) {
    await sendToPage('Performance.enable');
    // Measure at full speed, not with the slow processor that `openPage` simulates. A slow processor would be busy all
    // the time while any list scrolls, so all lists would seem equally slow.
    await sendToPage('Emulation.setCPUThrottlingRate', { rate: 1 });
  }
  let [best, bestPlain] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let round = 0; round < ROUNDS; round++) {
    best = Math.min(best, await measureFling(pages[0]));
    bestPlain = Math.min(bestPlain, await measureFling(pages[1]));
  }
  for (const { close } of pages) await close();
  return best / bestPlain;
};
