import type { ViewProps } from 'react-native';

/**
 * The click of a tap happens up to this time after the finger has left the screen. A busy phone may handle it much later.
 */
const MAX_CLICK_DELAY_MS = 100;

/** Stops the click of the current touch, which browsers send even if React Native has stopped the touch itself. */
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
