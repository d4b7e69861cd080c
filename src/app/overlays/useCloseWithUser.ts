import { useLayoutEffect } from 'react';
import { selectLogOutCount } from '@/account/provider/selectors';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useAppSelector } from '@/core/store';
import { useCloseOverlays } from './useCloseOverlays';

/**
 * What a user has open over the screens isn't for the next one. Android may take the app's window away and keep its memory:
 * then it would lie over the lock of the new window.
 */
export const useCloseWithUser = () => {
  const logOutCount = useAppSelector(selectLogOutCount);
  const closeOverlays = useEffectEvent(useCloseOverlays());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each departure closes them
  useLayoutEffect(closeOverlays, [logOutCount, closeOverlays]);
};
