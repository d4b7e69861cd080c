import type { ViewProps } from 'react-native';

/**
 * If a click was created up to this time after the finger has left the screen, it belongs to the same tap. Compare the
 * events' own times, because a busy phone may handle the click much later.
 */
const MAX_CLICK_DELAY_MS = 100;

/**
 * Ignores the click that browsers send at the end of the current touch. Otherwise, a tap that stops a moving list would
 * also press the button under the finger.
 */
const swallowClick = () => {
  const listening = new AbortController();
  const options = { signal: listening.signal, capture: true };
  let endedAt = Number.POSITIVE_INFINITY;
  const end = ({ timeStamp }: TouchEvent) => {
    endedAt = timeStamp;
  };
  const swallow = (event: MouseEvent) => {
    if (event.timeStamp - endedAt < MAX_CLICK_DELAY_MS) event.stopPropagation();
  };
  window.addEventListener('touchend', end, options);
  window.addEventListener('touchcancel', end, options);
  window.addEventListener('click', swallow, options);
  window.addEventListener('touchstart', () => listening.abort(), options);
};

export const catchTapWhileMoving = (isMoving: () => boolean): ViewProps => ({
  onStartShouldSetResponderCapture: isMoving,
  onTouchStart: () => {
    if (isMoving()) swallowClick();
  },
});
