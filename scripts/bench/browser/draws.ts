import { setTimeout as pause } from 'node:timers/promises';
import { startTestSandbox } from '../../../sandbox/server/testing';
import type { Browser } from './browser';
import { ODD, openLiveList } from './live-list';

/** React's internal data about a rendered component. `alternate` contains the data from the previous render. */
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

/**
 * Collects all elements that React renders, even if they look the same as before. React reports each render to its
 * developer tools, so this function pretends to be these tools.
 */
const collectRendered = () => {
  const PERFORMED_WORK = 1;
  /**
   * React's internal numbers for the types of components: functions, classes and components wrapped by `memo` or
   * `forwardRef`.
   */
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
/** Enough time for three requests for the list of matches, and for rendering their responses. */
const THREE_POLLS_MS = 7000;

/**
 * Returns how many odds buttons React renders while the server sends the same odds again, and after one odd has
 * changed.
 */
export const countDraws = async (browser: Browser, appFolder: string) => {
  const { address, world, stop } = await startTestSandbox({ scenario: 'crowded', appFolder });
  world.freeze();
  const { run, close } = await openLiveList(browser, address, collectRendered);
  await pause(THREE_POLLS_MS);

  const countAfter = async (change: () => void) => {
    await run(() => window.drawn.clear());
    change();
    await pause(THREE_POLLS_MS);
    return run(countDrawn, ODD);
  };
  const unchanged = await countAfter(() => {});
  // Choose the match whose odd will change. It must not be a top match, because the home page shows top matches and
  // would also render the changed odd.
  const event = world.events({ live: true, sportIds: [FOOTBALL] }, 'en').find(({ top }) => !top);
  const changed = await countAfter(() => event && world.setOdd(event.id, FIRST_TEAM_WINS, NEW_ODD));
  await close();
  await stop();
  return { unchanged, changed };
};
