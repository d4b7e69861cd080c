import type { ViewProps } from 'react-native';

/** In milliseconds after the finger has left. */
const CLICK_DELAY = 100;

const swallow = (event: MouseEvent) => event.stopPropagation();

/** A browser's click comes whoever has taken the touch. */
const swallowClick = () => {
  const listening = new AbortController();
  const options = { signal: listening.signal, capture: true };
  window.addEventListener('click', swallow, options);
  const finish = () => setTimeout(() => listening.abort(), CLICK_DELAY);
  for (const end of ['touchend', 'touchcancel'] as const) window.addEventListener(end, finish, options);
};

export const onStoppingTap = (isMoving: () => boolean): ViewProps => ({
  onStartShouldSetResponderCapture: isMoving,
  onTouchStart: () => {
    if (isMoving()) swallowClick();
  },
});
