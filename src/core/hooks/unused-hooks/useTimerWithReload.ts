import { useEffect, useState } from 'react';

/**
 * @kept Not used by this app, but by a separate web client. Counts down from `seconds` to 0. `handleReloadTimer` adds
 * `seconds` to the remaining time.
 */
export function useTimerWithReload(seconds: number) {
  const [timer, setTimer] = useState(seconds);

  useEffect(() => {
    if (timer === 0) return;
    const step = setTimeout(() => setTimer((left) => left - 1), 1000);
    return () => clearTimeout(step);
  }, [timer]);

  return { timer, handleReloadTimer: () => setTimer((left) => left + seconds) };
}
