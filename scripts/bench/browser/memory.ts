import { setTimeout as pause } from 'node:timers/promises';
import { startTestSandbox } from '../../../sandbox/server/testing';
import type { Browser } from './browser';
import { ODD } from './live-list';
import { openPage } from './page';

const FEW = 100;
const MANY = 1000;
const FIRST_TEAM_WINS = 1021;
const FOOTBALL = 100;
/**
 * The app marks changed odds with a colour, which fades within this time. Measure the memory only afterwards, because
 * the animation uses memory, too.
 */
const FADED_MS = 4000;

/** Returns the page's memory after many changed odds, divided by its memory after a few. */
export const compareMemory = async (browser: Browser, appFolder: string) => {
  const { address, world, stop } = await startTestSandbox({ scenario: 'crowded', appFolder });
  world.freeze();
  const { open, waitFor, sendToPage, close } = await openPage(browser);
  await open(address, () => {});
  await waitFor((odd) => document.querySelector(odd) !== null, ODD);
  await pause(FADED_MS);

  const events = world.events({ live: true, sportIds: [FOOTBALL] }, 'en').filter(({ top }) => top);
  let updates = 0;
  const measureAfter = async (count: number) => {
    for (; updates < count; updates++) {
      const event = events[updates % events.length];
      if (event) world.setOdd(event.id, FIRST_TEAM_WINS, 2 + (updates % 97) / 100);
      await pause(10);
    }
    await pause(FADED_MS);
    await sendToPage('HeapProfiler.collectGarbage');
    const { usedSize } = await sendToPage<{ usedSize: number }>('Runtime.getHeapUsage');
    return usedSize;
  };
  const afterFew = await measureAfter(FEW);
  const afterMany = await measureAfter(MANY);
  await close();
  await stop();
  return afterMany / afterFew;
};
