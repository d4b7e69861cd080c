import { useLayoutEffect } from 'react';
import { selectLogOutCount } from '@/account/provider/selectors';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useAppSelector } from '@/core/store';
import { useCloseOverlays } from './useCloseOverlays';

/**
 * Closes panels, dialogs and tooltips at log-out, because they aren't meant for the next user. Also closes them when
 * the root is mounted: Android may close the window of the app but keep its memory, and they would then cover the PIN
 * screen of the new window.
 */
export const useCloseOverlaysAtLogOut = () => {
  const logOutCount = useAppSelector(selectLogOutCount);
  const closeOverlays = useEffectEvent(useCloseOverlays());
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again after each log-out
  useLayoutEffect(closeOverlays, [logOutCount, closeOverlays]);
};
