import { setTimeout as pause } from 'node:timers/promises';
import { startTestSandbox } from '../../../sandbox/server/testing';
import type { Browser } from './browser';
import { ODD, openLiveList } from './live-list';

/** What React keeps of a drawn part. `alternate` is what it was before the last drawing. */
interface Fiber {
  tag: number;
  flags: number;
  stateNode: unknown;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
}

declare global {
  interface Window {
    drawn: Set<Element>;
    __REACT_DEVTOOLS_GLOBAL_HOOK__: object;
  }
}

/** Notes which elements React draws, changed or not: it tells its developers' tools of each drawing. */
const noteDrawn = () => {
  const PERFORMED_WORK = 1;
  /** Functions, classes, and what wraps functions. */
  const COMPONENTS = [0, 1, 11, 14, 15];
  const visit = (fiber: Fiber, isOwnerDrawn: boolean) => {
    const { alternate, stateNode } = fiber;
    const isDrawn = COMPONENTS.includes(fiber.tag)
      ? !alternate || (fiber.flags & PERFORMED_WORK) > 0
      : isOwnerDrawn;
    if (isDrawn && stateNode instanceof Element) window.drawn.add(stateNode);
    if (alternate?.child === fiber.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child, isDrawn);
  };
  window.drawn = new Set();
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => visit(root.current, false),
    onCommitFiberUnmount: () => {},
  };
};

const countDrawn = (selector: string) =>
  [...window.drawn].filter((element) => element.matches(selector)).length;

const FOOTBALL = 100;
const FIRST_TEAM_WINS = 1021;
const NEW_ODD = 7.77;
/** Three polls of the list, and what follows them. */
const THREE_POLLS = 7000;

/** How many odds' buttons are drawn while the server repeats itself, and when it tells of one other odd. */
export const countDraws = async (browser: Browser, appFolder: string) => {
  const { address, world, stop } = await startTestSandbox({ scenario: 'crowded', appFolder });
  world.freeze();
  const { run, close } = await openLiveList(browser, address, noteDrawn);
  await pause(THREE_POLLS);

  const countAfter = async (change: () => void) => {
    await run(() => window.drawn.clear());
    change();
    await pause(THREE_POLLS);
    return run(countDrawn, ODD);
  };
  const unchanged = await countAfter(() => {});
  // A top event would be on the home page too.
  const event = world.events({ live: true, sportIds: [FOOTBALL] }, 'en').find(({ top }) => !top);
  const changed = await countAfter(() => event && world.setOdd(event.id, FIRST_TEAM_WINS, NEW_ODD));
  await close();
  await stop();
  return { unchanged, changed };
};
