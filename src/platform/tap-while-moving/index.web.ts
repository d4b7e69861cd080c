import type { ViewProps } from 'react-native';

/** After a touch has ended, the browser sends its click within this time, unless the page is busy. */
const MAX_CLICK_DELAY_MS = 100;
const STEP_MS = 20;

/**
 * Ignores the click that browsers send at the end of the current touch. Otherwise, a tap that stops a moving list would
 * also press the button under the finger. `touched` is the element under the finger. Returns a signal that is aborted
 * when no click of this touch is expected any more.
 */
const swallowClick = (touched: EventTarget) => {
  const listening = new AbortController();
  const options = { signal: listening.signal, capture: true };
  const stop = () => listening.abort();
  // Wait in short steps. While the page is busy, only one step can end, so the click arrives before the last one. Don't
  // compare the times of the events instead, because some browsers date a click by when the page handles it.
  const end = async ({ timeStamp: endedAt }: Event) => {
    for (let waitedMs = 0; waitedMs < MAX_CLICK_DELAY_MS; waitedMs += STEP_MS) {
      await new Promise((resolve) => setTimeout(resolve, STEP_MS));
    }
    if (listening.signal.aborted) return;
    stop();
    // The browser itself may have been busy, and send the click only now. Most browsers date such a click by the touch.
    const ignoreLateClick = (event: Event) => {
      if (event.timeStamp - endedAt < MAX_CLICK_DELAY_MS) event.stopPropagation();
    };
    window.addEventListener('click', ignoreLateClick, { capture: true, once: true });
  };
  // While the page is busy, a second tap may start before the click of the first one arrives. Don't ignore the click of
  // that second tap. iPhones don't say to which touch a click belongs, so ignore only one click.
  const laterPointers = new Set<number>();
  const swallow = (event: PointerEvent) => {
    if (!laterPointers.has(event.pointerId)) event.stopPropagation();
    stop();
  };
  touched.addEventListener('touchend', end, options);
  // When a touch becomes a scroll movement, the browser sends no click.
  window.addEventListener('pointercancel', stop, options);
  window.addEventListener('pointerdown', ({ pointerId }) => laterPointers.add(pointerId), options);
  window.addEventListener('click', swallow, options);
  return listening.signal;
};

let lastSwallow: AbortSignal | undefined;

export const catchTapWhileMoving = (isMoving: () => boolean): ViewProps => ({
  onStartShouldSetResponderCapture: isMoving,
  onTouchStart: ({ target }) => {
    // While the page is busy, `isMoving` may still return true for a second tap, although the first one has stopped the
    // content.
    const isStopped = lastSwallow?.aborted === false;
    if (isMoving() && !isStopped) lastSwallow = swallowClick(target as unknown as EventTarget);
  },
});
