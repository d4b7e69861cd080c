import type { CloseKeyboard, FocusField, ListTouches, WatchKeyboard } from './types';

/** If less than this height of the page is covered, a bar of the browser covers it, not the keyboard. */
const LEAST_KEYBOARD_HEIGHT = 120;

/** Returns the height of the area that the keyboard or a bar of the browser covers, in points. */
const measureHiddenHeight = ({ height, scale }: VisualViewport) =>
  Math.round(document.documentElement.clientHeight - height * scale);

export const watchKeyboard: WatchKeyboard = (listener) => {
  const viewport = window.visualViewport;
  if (!viewport) return;
  const reportHeight = () => {
    const { offsetTop, scale } = viewport;
    const hidden = measureHiddenHeight(viewport);
    if (hidden > LEAST_KEYBOARD_HEIGHT)
      // Subtract `offsetTop` from the height of the keyboard, because the browser may already have moved the page up by
      // this distance to show the focused field.
      listener(Math.max(hidden - Math.round(offsetTop * scale), 1), viewport.pageTop);
    else listener(0);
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

export const closeKeyboard: CloseKeyboard = () => {};

export const closeKeyboardOnDrag: ListTouches = {};
