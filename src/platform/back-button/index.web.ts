import { closeLatestDialog } from '../dialog';

/** Marks the entry, which outlives a reload. */
const KEPT = 'kept';

/**
 * The address never changes, or a reload could open a screen behind its PIN check. So one more entry of the page
 * is kept in the browser's history, to be taken back in place of the page. `goBack` tells whether it went anywhere.
 */
export const watchBrowserBack = (goBack: () => boolean) => {
  const keepEntry = () => {
    if (history.state !== KEPT) history.pushState(KEPT, '');
  };
  const takeBack = () => {
    if (closeLatestDialog() || goBack()) keepEntry();
    else history.back();
  };
  keepEntry();
  window.addEventListener('popstate', takeBack);
  return () => window.removeEventListener('popstate', takeBack);
};
