import type { FocusField, WatchKeyboard } from './types';

/** What covers less of the page is a bar of the browser. */
const LEAST_KEYBOARD_HEIGHT = 120;

/** The part of the page's height that the browser doesn't show, in points. */
const measureHiddenHeight = ({ height, scale }: VisualViewport) =>
  Math.round(document.documentElement.clientHeight - height * scale);

export const watchKeyboard: WatchKeyboard = (listener) => {
  const viewport = window.visualViewport;
  if (!viewport) return;
  const tell = () => {
    const { offsetTop, scale } = viewport;
    const hidden = measureHiddenHeight(viewport);
    // The browser may have moved the page up to show the field: that part isn't covered any more.
    if (hidden > LEAST_KEYBOARD_HEIGHT)
      listener(Math.max(hidden - Math.round(offsetTop * scale), 1), viewport.pageTop);
    else listener(0);
  };
  viewport.addEventListener('resize', tell);
  viewport.addEventListener('scroll', tell);
};

/** Whether a phone's browser shows no keyboard. Computers have none to show. */
const isKeyboardHidden = () => {
  const viewport = window.visualViewport;
  const isPhone = window.matchMedia('(pointer: coarse)').matches;
  return isPhone && !!viewport && measureHiddenHeight(viewport) <= LEAST_KEYBOARD_HEIGHT;
};

export const focusField: FocusField = (field) => {
  if (field?.isFocused() && isKeyboardHidden()) field.blur();
  field?.focus();
};
