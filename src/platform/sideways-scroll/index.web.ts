import { useEffect } from 'react';
import type { SidewaysList } from './types';

/** A shorter movement counts as a press, because users move the mouse slightly while pressing. */
const MIN_DRAG_DISTANCE = 5;
const LINE_HEIGHT = 16;

const followWheel = (row: HTMLElement, signal: AbortSignal) => {
  const roll = (event: WheelEvent) => {
    // The browser handles horizontal scrolling and zooming itself.
    if (event.deltaX !== 0 || event.ctrlKey || event.shiftKey) return;
    const before = row.scrollLeft;
    row.scrollLeft += event.deltaY * (event.deltaMode === WheelEvent.DOM_DELTA_LINE ? LINE_HEIGHT : 1);
    // If the mouse wheel has scrolled this horizontal list, don't let it scroll the page, too.
    if (row.scrollLeft !== before) event.preventDefault();
  };
  row.addEventListener('wheel', roll, { signal, passive: false });
};

const followDrag = (row: HTMLElement, signal: AbortSignal) => {
  let start: { x: number; left: number } | undefined;
  let isDragged = false;
  const begin = ({ button, clientX }: MouseEvent) => {
    isDragged = false;
    if (button === 0) start = { x: clientX, left: row.scrollLeft };
  };
  const move = ({ buttons, clientX }: MouseEvent) => {
    if (buttons === 0) start = undefined;
    if (!start) return;
    isDragged ||= Math.abs(clientX - start.x) >= MIN_DRAG_DISTANCE;
    if (isDragged) row.scrollLeft = start.left + start.x - clientX;
  };
  const swallowPress = (event: MouseEvent) => {
    if (isDragged) event.stopPropagation();
    isDragged = false;
  };
  row.addEventListener('mousedown', begin, { signal });
  row.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  row.addEventListener('click', swallowPress, { signal, capture: true });
  window.addEventListener('mousemove', move, { signal });
};

/** Scrolls a focused element completely into view. Browsers don't scroll if a small part is already visible. */
const followFocus = (row: HTMLElement, signal: AbortSignal) => {
  const reveal = ({ target }: FocusEvent) => {
    // Only scroll if the focus was moved by the keyboard, because an element must not move while the mouse presses it.
    if (!(target instanceof HTMLElement && target.matches(':focus-visible'))) return;
    target.scrollIntoView({ inline: 'nearest', block: 'nearest' });
  };
  row.addEventListener('focusin', reveal, { signal });
};

/** Lets users scroll a horizontal list with the mouse wheel, by dragging, and with the keyboard. */
export const useSidewaysScroll = (list: SidewaysList) => {
  useEffect(() => {
    const row = list.current?.getScrollableNode?.();
    if (!(row instanceof HTMLElement)) return;
    const controller = new AbortController();
    const { signal } = controller;
    followWheel(row, signal);
    followDrag(row, signal);
    followFocus(row, signal);
    return () => controller.abort();
  }, [list]);
};
