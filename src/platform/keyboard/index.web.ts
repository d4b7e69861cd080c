import type { WatchKeyboard } from './types';

/** What covers less of the page is a bar of the browser. */
const LEAST_KEYBOARD_HEIGHT = 120;

export const watchKeyboard: WatchKeyboard = (listener) => {
  const viewport = window.visualViewport;
  if (!viewport) return;
  const tell = () => {
    const { height, offsetTop, scale } = viewport;
    const hidden = Math.round(document.documentElement.clientHeight - height * scale);
    // The browser may have moved the page up to show the field: that part isn't covered any more.
    if (hidden > LEAST_KEYBOARD_HEIGHT)
      listener(Math.max(hidden - Math.round(offsetTop * scale), 1), viewport.pageTop);
    else listener(0);
  };
  viewport.addEventListener('resize', tell);
  viewport.addEventListener('scroll', tell);
};
