import type { KeyboardEvent } from 'react';
import { CHECK_MS, handleWaitingInput, LONG_PRESS_MS } from './long-press';

/**
 * Call this when a key goes down on a button that can be long-pressed. If the key is held, calls `longPress`. Otherwise
 * presses the button when the key is released, although browsers would press it as soon as Enter goes down.
 */
export const holdKey = (event: KeyboardEvent<HTMLElement>, longPress: () => void, delay?: number | null) => {
  event.preventDefault();
  if (event.repeat) return;
  const { currentTarget: button, key } = event;
  const listening = new AbortController();
  const options = { signal: listening.signal };
  let isHeld = false;
  const delayMs = delay ?? LONG_PRESS_MS;
  const hold = () => {
    isHeld = true;
    if (button.isConnected && button.ariaDisabled !== 'true') longPress();
  };
  const timer = setTimeout(async () => {
    await handleWaitingInput(() => listening.signal.aborted);
    if (!listening.signal.aborted) hold();
  }, delayMs - CHECK_MS);
  const stop = () => {
    clearTimeout(timer);
    listening.abort();
  };
  const release = (released: { key: string } & Event) => {
    if (released.key !== key) return;
    stop();
    released.preventDefault();
    if (isHeld) return;
    if (released.timeStamp - event.timeStamp < delayMs) button.click();
    else hold();
  };
  button.addEventListener('keyup', release, options);
  button.addEventListener('blur', stop, options);
};
