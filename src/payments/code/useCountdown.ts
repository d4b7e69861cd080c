import { useState } from 'react';
import { useIntervalForTimer } from '@/core/hooks/useInterval';

const SECOND = 1000;

/**
 * Counts down from `seconds` to 0. Calculates the remaining seconds from the device's clock, because timers stop while
 * the app is in the background.
 */
export const useCountdown = (seconds: number, onEnd: () => void) => {
  const [end, setEnd] = useState(() => Date.now() + seconds * SECOND);
  const [left, setLeft] = useState(seconds);

  const look = () => {
    const measured = Math.ceil((end - Date.now()) / SECOND);
    // If the device's clock was set back, the measured time is too long. Subtract one second at each call then.
    const now = Math.max(0, measured > left ? left - 1 : measured);
    setLeft(now);
    if (now === 0) onEnd();
  };
  useIntervalForTimer(look, left > 0 ? SECOND : null);

  const restart = (from = seconds) => {
    setEnd(Date.now() + from * SECOND);
    setLeft(from);
  };
  return { left, restart };
};
