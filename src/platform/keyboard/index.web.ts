import type { CloseKeyboard, FocusField, ListTouches, WatchKeyboard } from './types';

/** If less than this height of the page is covered, a bar of the browser covers it, not the keyboard. */
const LEAST_KEYBOARD_HEIGHT = 120;

/** Returns the height of the area that the keyboard or a bar of the browser covers, in points. */
const measureHiddenHeight = ({ height, scale }: VisualViewport) =>
  Math.round(document.documentElement.clientHeight - height * scale);

/** After the keyboard has closed, Safari may still move the page for this time. */
const PAGE_MOVE_MS = 500;

/**
 * Moves the page back after the keyboard has closed, because Safari on iPhones sometimes leaves it moved up. Does nothing
 * if a field has the focus: the keyboard is then about to open, and Safari moves the page to show this field. Fields with
 * the input mode `none` don't open it.
 */
const returnPage = () => {
  if (!document.activeElement?.matches('input:not([inputmode=none])')) window.scrollTo(0, 0);
};

export const watchKeyboard: WatchKeyboard = (listener) => {
  const viewport = window.visualViewport;
  if (!viewport) return;
  let wasOpen = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const reportHeight = () => {
    const { offsetTop, scale } = viewport;
    const hidden = measureHiddenHeight(viewport);
    if (hidden > LEAST_KEYBOARD_HEIGHT) {
      wasOpen = true;
      clearTimeout(timer);
      // Subtract `offsetTop` from the height of the keyboard, because the browser may already have moved the page up by
      // this distance to show the focused field.
      listener(Math.max(hidden - Math.round(offsetTop * scale), 1), viewport.pageTop);
      return;
    }
    listener(0);
    if (!wasOpen || scale > 1) return;
    wasOpen = false;
    returnPage();
    timer = setTimeout(returnPage, PAGE_MOVE_MS);
  };
  viewport.addEventListener('resize', reportHeight);
  viewport.addEventListener('scroll', reportHeight);
};

/**
 * Returns true on a phone whose on-screen keyboard is closed. Returns false on computers, where no keyboard needs to
 * open.
 */
const isKeyboardHidden = () => {
  const viewport = window.visualViewport;
  const isPhone = window.matchMedia('(pointer: coarse)').matches;
  return isPhone && !!viewport && measureHiddenHeight(viewport) <= LEAST_KEYBOARD_HEIGHT;
};

export const focusField: FocusField = (field) => {
  if (field?.isFocused() && isKeyboardHidden()) field.blur();
  field?.focus();
};

/** Returns true if there is a mouse. Some phones report the finger as a fine pointer, but it can't hover. */
export const isComputer = () => window.matchMedia('(pointer: fine) and (hover: hover)').matches;

export const closeKeyboard: CloseKeyboard = () => {};

export const closeKeyboardOnDrag: ListTouches = {};
