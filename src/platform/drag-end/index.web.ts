const drop = (event: MouseEvent) => event.stopPropagation();

/** With a mouse, a drag ends in a click on what it began on. */
export const dropClickOfDrag = () => {
  window.addEventListener('click', drop, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', drop, { capture: true }));
};
