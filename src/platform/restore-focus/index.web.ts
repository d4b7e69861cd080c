import type { ViewStyle } from 'react-native';

const style: object = { scrollPaddingTop: '50%' };

export const focusInLowerHalf: ViewStyle = style;

interface RememberedFocus {
  element: HTMLElement;
  /**
   * The first line of a link's label, such as "Kim – Lee", or null for other elements. If the link's HTML element is
   * replaced, the app finds the new one by this text.
   */
  name: string | null;
  /** True if the browser showed a focus ring around the element, as it does after a press on the Tab key. */
  focusVisible: boolean;
}

/**
 * The number of focused elements to remember. When a panel closes, all its elements disappear, and the focus returns to
 * the last remembered element outside the panel.
 */
const MAX_REMEMBERED = 40;

const getName = (element: Element) =>
  (element.matches('[role=link]') && element.getAttribute('aria-label')?.split('\n')[0]) || null;

/**
 * The elements that were focused last, the latest at the end. Text fields are removed from this array when another
 * element gets the focus, because focusing them again would open the keyboard.
 */
let remembered: readonly RememberedFocus[] = [];
let focused: HTMLElement | undefined;

document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement)) return;
  focused = target;
  const others = remembered.filter(
    ({ element }) => element !== target && !element.matches('input, textarea'),
  );
  const entry = { element: target, name: getName(target), focusVisible: target.matches(':focus-visible') };
  remembered = [...others, entry].slice(-MAX_REMEMBERED);
});

/**
 * Finds the element that should get the focus again. If a list has replaced a link or reused it for another row, finds
 * the link by the first line of its label, such as "Kim – Lee". Further lines, such as the score of a match, may have
 * changed.
 */
const findElements = ({ element, name }: RememberedFocus) => {
  const own = element.isConnected ? [element] : [];
  if (!name || (own[0] && getName(element) === name)) return own;
  const links = document.querySelectorAll<HTMLElement>('[role=link]');
  return [...[...links].filter((link) => getName(link) === name), ...own];
};

const isCovered = (element: HTMLElement) =>
  !element.offsetParent || element.closest('[aria-hidden=true]') !== null;

/**
 * Returns the focus to the element that had it last. If this element doesn't accept the focus, such as a suspended odd,
 * tries the one before it. If another screen covers the element, no element gets the focus.
 */
const returnFocus = (entries: readonly RememberedFocus[]) => {
  for (const entry of [...entries].reverse()) {
    const elements = findElements(entry);
    for (const element of elements) {
      if (document.activeElement !== document.body) return;
      element.focus({ preventScroll: true, focusVisible: entry.focusVisible });
    }
    if (elements.some(isCovered)) return;
  }
};

/** Restores the focus in the next frame, so that new content on the screen can take the focus first. */
const returnFocusSoon = (entries: readonly RememberedFocus[]) =>
  requestAnimationFrame(() => returnFocus(entries));

document.addEventListener('focusout', ({ target }) =>
  queueMicrotask(() => {
    if (focused === target && focused?.isConnected) focused = undefined;
  }),
);

// Notice when the focused element is removed, because some browsers don't fire `focusout` then.
new MutationObserver(() => {
  if (!focused || focused.isConnected) return;
  focused = undefined;
  returnFocusSoon(remembered);
}).observe(document.body, { childList: true, subtree: true });

export const rememberFocus = () => {
  const before = remembered;
  return () => void returnFocusSoon(before);
};
