import { closeLatestDialog, countDialogs } from '../dialog';
import type { BackNavigation } from './types';

/** One press can open a tab and a screen in it, so the user can then go back twice. */
const MAX_STEPS_PER_PRESS = 2;

interface Entry {
  /** The number of entries that the app has added to the browser's history before this one. */
  depth: number;
  /** Whether the history contains a page from before the app. */
  canLeave: boolean;
}

const isEntry = (state: unknown): state is Entry =>
  typeof state === 'object' && state !== null && 'depth' in state && 'canLeave' in state;

/**
 * Lets the browser's back button close dialogs and go back in the app.
 *
 * The page's address never changes, because a reload could otherwise open a screen without its PIN check. Instead, the
 * app adds identical entries to the browser's history, and handles each step back itself. Browsers skip entries that
 * were added without a press, so each press adds all entries that may be needed until the next press.
 */
export const watchBrowserBack = ({ goBack, countSteps }: BackNavigation) => {
  if (!isEntry(history.state)) history.replaceState({ depth: 0, canLeave: history.length > 1 }, '');
  let entry: Entry = history.state;

  const keepEntries = () => {
    // Some keys, such as Escape, don't count as a user action in browsers. The back button would skip entries that are
    // added now, so wait for the next press.
    if (navigator.userActivation?.isActive === false) return;
    const needed = countSteps() + countDialogs() + MAX_STEPS_PER_PRESS;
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
    // Skip all remaining entries of the app in the browser's history. If there is no page before the app, go to the
    // first entry.
    const leftOver = entry.depth + (entry.canLeave ? 1 : 0);
    if (leftOver) history.go(-leftOver);
  };

  // Listen in the capture phase, so that the entries in the browser's history exist before the app handles the press.
  window.addEventListener('click', keepEntries, true);
  window.addEventListener('keydown', keepEntries, true);
  window.addEventListener('popstate', takeBack);
  return () => {
    window.removeEventListener('click', keepEntries, true);
    window.removeEventListener('keydown', keepEntries, true);
    window.removeEventListener('popstate', takeBack);
  };
};
