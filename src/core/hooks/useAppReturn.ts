import { useEffect } from 'react';
import { type AppReturn, onReturn } from '@/platform/app-return';
import { useEffectEvent } from './useEffectEvent';

/**
 * Calls the latest callback when the user returns to the app or the connection is back. Use this to request data at
 * once instead of waiting for the next timer.
 */
export const useAppReturn = (callback: (appReturn: AppReturn) => void) => {
  const callLatest = useEffectEvent(callback);
  useEffect(() => onReturn(callLatest), [callLatest]);
};
