import { useEffect } from 'react';
import { type AppReturn, onReturn } from '@/platform/app-return';
import { useEffectEvent } from './useEffectEvent';

/** Calls the latest callback each time the app works again after an absence, because the next poll may be seconds away. */
export const useAppReturn = (callback: (appReturn: AppReturn) => void) => {
  const callLatest = useEffectEvent(callback);
  useEffect(() => onReturn(callLatest), [callLatest]);
};
