import { useEffect } from 'react';
import { repeatWhileVisible } from '@/platform/app-visibility';
import { useEffectEvent } from './useEffectEvent';

/**
 * Calls the latest callback every `delay` milliseconds; null stops it. A new delay counts from zero,
 * a new callback doesn't: on a screen that redraws faster than the delay it would never be called.
 */
export function useIntervalForTimer(callback: () => void, delay: number | null): void {
  const callLatest = useEffectEvent(callback);

  useEffect(() => {
    if (delay === null) return;
    const timer = setInterval(() => callLatest(), delay);
    return () => clearInterval(timer);
  }, [delay, callLatest]);
}

/**
 * The same for what is only there to be seen: it rests while the app is hidden. With one more call at once after the first
 * drawing and whenever `runAtOnce` turns true.
 */
export function useInterval(callback: () => void, delay: number | null, runAtOnce = false): void {
  const callLatest = useEffectEvent(callback);

  useEffect(() => {
    if (runAtOnce) callLatest();
  }, [runAtOnce, callLatest]);

  useEffect(() => {
    if (delay !== null) return repeatWhileVisible(() => callLatest(), delay);
  }, [delay, callLatest]);
}
