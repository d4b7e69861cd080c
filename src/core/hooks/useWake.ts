import { useEffect } from 'react';
import { onWake } from '@/platform/sleep';
import { useEffectEvent } from './useEffectEvent';

/** Calls the latest callback when the device wakes up, because timers may take some more seconds to continue. */
export const useWake = (callback: () => void) => {
  const callLatest = useEffectEvent(callback);
  useEffect(() => onWake(() => callLatest()), [callLatest]);
};
