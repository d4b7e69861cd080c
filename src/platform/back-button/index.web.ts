import { closeLatestDialog, countDialogs } from '../dialog';
import type { WayBack } from './types';

/** One press may open a screen in another tab. */
const MOST_STEPS_OF_A_PRESS = 2;

interface Entry {
  /** How many of the app's entries lie before this one. */
  depth: number;
  /** There was a page before the app. */
  canLeave: boolean;
}

const isEntry = (state: unknown): state is Entry =>
  typeof state === 'object' && state !== null && 'depth' in state && 'canLeave' in state;

/**
 * The address never changes, or a reload could open a screen behind its PIN check. So the browser's history holds
 * equal entries of the page, and each that is taken back leads one step back in the app. A browser passes over entries
 * that were made without a press, so each press makes as many as will be needed until the next one.
 */
export const watchBrowserBack = ({ goBack, countSteps }: WayBack) => {
  if (!isEntry(history.state)) history.replaceState({ depth: 0, canLeave: history.length > 1 }, '');
  let entry: Entry = history.state;

  const keepEntries = () => {
    // Some keys don't count as a press.
    if (navigator.userActivation?.isActive === false) return;
    const needed = countSteps() + countDialogs() + MOST_STEPS_OF_A_PRESS;
    while (entry.depth < needed) {
      entry = { ...entry, depth: entry.depth + 1 };
      history.pushState(entry, '');
    }
  };

  const takeBack = ({ state }: PopStateEvent) => {
    if (!isEntry(state)) return;
    const isForward = state.depth > entry.depth;
    entry = state;
    if (isForward || closeLatestDialog() || goBack()) return;
    // Past all entries that are left over; without a page before them, to the first.
    const leftOver = entry.depth + (entry.canLeave ? 1 : 0);
    if (leftOver) history.go(-leftOver);
  };

  // On their way down, before the app has answered them.
  window.addEventListener('click', keepEntries, true);
  window.addEventListener('keydown', keepEntries, true);
  window.addEventListener('popstate', takeBack);
  return () => {
    window.removeEventListener('click', keepEntries, true);
    window.removeEventListener('keydown', keepEntries, true);
    window.removeEventListener('popstate', takeBack);
  };
};
