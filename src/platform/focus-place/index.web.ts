import type { ViewStyle } from 'react-native';

const style: object = { scrollPaddingTop: '50%' };

export const focusInLowerHalf: ViewStyle = style;

interface Place {
  element: HTMLElement;
  /** Of a link. */
  name: string | null;
  /** People who use a finger or a mouse see no ring. */
  focusVisible: boolean;
}

/** As many as may go at once. */
const MOST_PLACES = 10;

const getName = (element: Element) =>
  element.matches('[role=link]') ? element.getAttribute('aria-label') : null;

/** Where the focus was lately, the latest at the end. A field is left for good: its keyboard would come up again. */
let places: readonly Place[] = [];
let focused: HTMLElement | undefined;

document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement)) return;
  focused = target;
  const others = places.filter(({ element }) => element !== target && !element.matches('input, textarea'));
  const place = { element: target, name: getName(target), focusVisible: target.matches(':focus-visible') };
  places = [...others, place].slice(-MOST_PLACES);
});

/** Lists draw their rows anew, or use them for others: what leads to a page is known by its name. */
const findElements = ({ element, name }: Place) => {
  const own = element.isConnected ? [element] : [];
  if (!name || (own[0] && getName(element) === name)) return own;
  return [...document.querySelectorAll<HTMLElement>(`[role=link][aria-label="${CSS.escape(name)}"]`), ...own];
};

const isCovered = (element: HTMLElement) =>
  !element.offsetParent || element.closest('[aria-hidden=true]') !== null;

/** To the latest place that takes it, unless another screen has opened over that. A suspended odd takes none. */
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

/** After what comes in its stead, which may take the focus. */
const returnFocusSoon = (from: readonly Place[]) => requestAnimationFrame(() => returnFocus(from));

document.addEventListener('focusout', ({ target }) =>
  queueMicrotask(() => {
    if (focused === target && focused?.isConnected) focused = undefined;
  }),
);

// Not all browsers tell when an element takes the focus away with it.
new MutationObserver(() => {
  if (!focused || focused.isConnected) return;
  focused = undefined;
  returnFocusSoon(places);
}).observe(document.body, { childList: true, subtree: true });

export const holdFocusPlace = () => {
  const before = places;
  return () => void returnFocusSoon(before);
};
