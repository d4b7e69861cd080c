const drop = (event: MouseEvent) => event.stopPropagation();

/**
 * Call this at the end of a drag. Browsers then send a click to the element where the drag began, and this click must
 * not press anything.
 */
export const ignoreClickAfterDrag = () => {
  window.addEventListener('click', drop, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', drop, { capture: true }));
};

const isMouse = ({ pointerType }: PointerEvent) => pointerType === 'mouse';

// Users cancel a press by moving the mouse away from a button before they release it. The gesture library captures the
// mouse, so the button would receive a click anyway. Ignore that click.
window.addEventListener(
  'pointerup',
  (event) => {
    const { target, clientX, clientY } = event;
    const pressed = isMouse(event) && target instanceof Element && target.closest('button, a, [tabindex]');
    if (pressed && !pressed.contains(document.elementFromPoint(clientX, clientY))) ignoreClickAfterDrag();
  },
  { capture: true },
);

// Dragging the mouse over a text field selects its text, and must not also move the panel or page that contains the
// field.
window.addEventListener(
  'pointerdown',
  (event) => {
    if (isMouse(event) && event.target instanceof HTMLInputElement) event.stopPropagation();
  },
  { capture: true },
);
