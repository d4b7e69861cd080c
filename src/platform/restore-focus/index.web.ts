import type { ViewStyle } from 'react-native';

const style: object = { scrollPaddingTop: '50%' };

export const focusInLowerHalf: ViewStyle = style;

interface Place {
  element: HTMLElement;
  /** The label, if the element is a link. */
  name: string | null;
  /** Whether the focus was visible. Browsers only show it to users of a keyboard. */
  focusVisible: boolean;
}

/** The number of focused elements to remember, because several may disappear at once. */
const MOST_PLACES = 10;

const getName = (element: Element) =>
  element.matches('[role=link]') ? element.getAttribute('aria-label') : null;

/**
 * The elements that were focused last, the latest at the end. Text fields are removed when they lose the focus, because
 * restoring it would open the keyboard.
 */
let places: readonly Place[] = [];
let focused: HTMLElement | undefined;

document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement)) return;
  focused = target;
  const others = places.filter(({ element }) => element !== target && !element.matches('input, textarea'));
  const place = { element: target, name: getName(target), focusVisible: target.matches(':focus-visible') };
  places = [...others, place].slice(-MOST_PLACES);
});

/**
 * Finds the element again. Lists may have created it again or reused it for another row, so links are also found by
 * their label.
 */
const findElements = ({ element, name }: Place) => {
  const own = element.isConnected ? [element] : [];
  if (!name || (own[0] && getName(element) === name)) return own;
  return [...document.querySelectorAll<HTMLElement>(`[role=link][aria-label="${CSS.escape(name)}"]`), ...own];
};

const isCovered = (element: HTMLElement) =>
  !element.offsetParent || element.closest('[aria-hidden=true]') !== null;

/**
 * Focuses the latest element that accepts the focus; a suspended odd doesn't, for example. Stops if another screen
 * covers the element.
 */
const returnFocus = (from: readonly Place[]) => {
  for (const place of [...from].reverse()) {
    const elements = findElements(place);
    for (const element of elements) {
      if (document.activeElement !== document.body) return;
      element.focus({ preventScroll: true, focusVisible: place.focusVisible });
    }
    if (elements.some(isCovered)) return;
  }
};

/** Waits for the next frame, because new content may take the focus itself. */
const returnFocusSoon = (from: readonly Place[]) => requestAnimationFrame(() => returnFocus(from));

document.addEventListener('focusout', ({ target }) =>
  queueMicrotask(() => {
    if (focused === target && focused?.isConnected) focused = undefined;
  }),
);

// Some browsers don't fire `focusout` when the focused element is removed.
new MutationObserver(() => {
  if (!focused || focused.isConnected) return;
  focused = undefined;
  returnFocusSoon(places);
}).observe(document.body, { childList: true, subtree: true });

export const rememberFocus = () => {
  const before = places;
  return () => void returnFocusSoon(before);
};
