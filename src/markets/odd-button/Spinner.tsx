import { useEffect, useState } from 'react';
import { EndlessMotion } from '@/platform/endless-motion';
import { Icon } from '@/ui/icon';

export const Spinner = () => (
  <EndlessMotion property="rotate" from="0deg" to="360deg" duration={2000}>
    <Icon name="Spinner" size={20} />
  </EndlessMotion>
);

const SPINNER_DELAY_MS = 300;

/** Becomes true after a short delay, so that a spinner doesn't flicker when the wait is short. */
export const useIsSlow = (isWaiting: boolean) => {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsSlow(true), SPINNER_DELAY_MS);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isWaiting]);
  return isSlow;
};
