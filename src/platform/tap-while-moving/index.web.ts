import type { ViewProps } from 'react-native';

/** Browsers send the click up to this time after the finger has left the screen. */
const MAX_CLICK_DELAY_MS = 100;

const swallow = (event: MouseEvent) => event.stopPropagation();

/** Stops the click of the current touch, which browsers send even if React Native has stopped the touch itself. */
const swallowClick = () => {
  const listening = new AbortController();
  const options = { signal: listening.signal, capture: true };
  window.addEventListener('click', swallow, options);
  const finish = () => setTimeout(() => listening.abort(), MAX_CLICK_DELAY_MS);
  for (const end of ['touchend', 'touchcancel'] as const) window.addEventListener(end, finish, options);
};

export const catchTapWhileMoving = (isMoving: () => boolean): ViewProps => ({
  onStartShouldSetResponderCapture: isMoving,
  onTouchStart: () => {
    if (isMoving()) swallowClick();
  },
});
