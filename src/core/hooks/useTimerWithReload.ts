import { useEffect, useState } from 'react';

/** @kept Counts down to 0 by the second. `handleReloadTimer` adds the starting seconds to what is left. */
export function useTimerWithReload(seconds: number) {
  const [timer, setTimer] = useState(seconds);

  useEffect(() => {
    if (timer === 0) return;
    const step = setTimeout(() => setTimer((left) => left - 1), 1000);
    return () => clearTimeout(step);
  }, [timer]);

  return { timer, handleReloadTimer: () => setTimer((left) => left + seconds) };
}
