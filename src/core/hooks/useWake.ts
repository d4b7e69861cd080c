import { useEffect } from 'react';
import { onWake } from '@/platform/sleep';
import { useEffectEvent } from './useEffectEvent';

/** Calls the latest callback after each sleep of the device, when the next tick of a timer may be seconds away. */
export const useWake = (callback: () => void) => {
  const callLatest = useEffectEvent(callback);
  useEffect(() => onWake(() => callLatest()), [callLatest]);
};
