const drop = (event: MouseEvent) => event.stopPropagation();

/** With a mouse, a drag ends in a click on what it began on. */
export const dropClickOfDrag = () => {
  window.addEventListener('click', drop, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', drop, { capture: true }));
};

const isMouse = ({ pointerType }: PointerEvent) => pointerType === 'mouse';

// Gestures hold on to the mouse: who leaves a button to call off his press would press it wherever he lets go.
window.addEventListener(
  'pointerup',
  (event) => {
    const { target, clientX, clientY } = event;
    const pressed = isMouse(event) && target instanceof Element && target.closest('button, a, [tabindex]');
    if (pressed && !pressed.contains(document.elementFromPoint(clientX, clientY))) dropClickOfDrag();
  },
  { capture: true },
);

// A mouse that is drawn over a text selects it, and drags nothing around it.
window.addEventListener(
  'pointerdown',
  (event) => {
    if (isMouse(event) && event.target instanceof HTMLInputElement) event.stopPropagation();
  },
  { capture: true },
);
