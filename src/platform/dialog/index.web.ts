import { rememberFocus } from '../restore-focus';

interface Dialog {
  view: unknown;
  close: () => void;
}

const FOCUSABLE = 'a[href], button, input, select, textarea, iframe, [tabindex]';

/** The open dialogs. The latest one is last. */
const dialogs: Dialog[] = [];

const getFocusableElements = (view: HTMLElement) =>
  [...view.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (element) => element.tabIndex >= 0 && !element.matches(':disabled') && element.offsetParent,
  );

/**
 * Keeps the focus inside the dialog: Tab leads from the last control to the first, and Shift+Tab from the first to the
 * last.
 */
const keepFocus = (event: KeyboardEvent, view: HTMLElement) => {
  const stops = getFocusableElements(view);
  const [from, to] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  const focused = document.activeElement;
  if (focused !== from && focused !== view && view.contains(focused)) return;
  event.preventDefault();
  to?.focus();
};

const handleKey = (event: KeyboardEvent) => {
  const latest = dialogs.at(-1);
  if (event.key === 'Escape' && !event.isComposing) latest?.close();
  if (event.key === 'Tab' && latest?.view instanceof HTMLElement) keepFocus(event, latest.view);
};

/**
 * Closes the latest dialog if the user presses the mouse beside the app's column. Call this on `mousedown`, because a
 * `click` also occurs there if the user selects text in the dialog and moves the mouse past the column's edge.
 */
const handleMouse = ({ target, button, detail }: MouseEvent) => {
  const isBeside = target === document.documentElement;
  const isSecondOfDoubleClick = detail > 1;
  if (isBeside && button === 0 && !isSecondOfDoubleClick) closeLatestDialog();
};

export const countDialogs = () => dialogs.length;

/** Returns whether a dialog was open. */
export const closeLatestDialog = () => {
  const latest = dialogs.at(-1);
  latest?.close();
  return latest !== undefined;
};

// Listen in the capture phase, because text fields stop keys from bubbling.
document.addEventListener('keydown', handleKey, true);
document.addEventListener('mousedown', handleMouse);

export const focusDialog = (view: unknown, close: () => void) => {
  const returnFocus = rememberFocus();
  if (view instanceof HTMLElement && !view.contains(document.activeElement)) {
    view.tabIndex = -1;
    view.style.outline = 'none';
    view.style.boxShadow = 'none';
    view.focus({ preventScroll: true });
  }
  const dialog = { view, close };
  dialogs.push(dialog);

  return () => {
    dialogs.splice(dialogs.indexOf(dialog), 1);
    returnFocus();
  };
};

/** Calls `close` when the user presses Escape while no dialog is open, until the returned function is called. */
export const onEscape = (close: () => void) => {
  const handle = ({ key, isComposing, repeat }: KeyboardEvent) => {
    // If the key is held, it closes only what the first press has closed.
    if (key === 'Escape' && !isComposing && !repeat && !dialogs.length) close();
  };
  // Listen on the window, which receives keys before the document. Otherwise, a dialog that the same press has closed
  // would already be missing in the list.
  window.addEventListener('keydown', handle, true);
  return () => window.removeEventListener('keydown', handle, true);
};
