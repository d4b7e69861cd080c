import { useState } from 'react';
import { selectAccountUser, selectIsUserAwaited, selectUserLoading } from '@/account/provider/selectors';
import { useAppSelector } from '@/core/store';

/**
 * Returns true when the game can open, because neither the profile nor the vendor's token is still loading. An open game
 * stays open while the profile is loaded again.
 */
export const useLaunchGate = (isTokenAwaited: boolean) => {
  const isSignedIn = useAppSelector((state) => !!selectAccountUser(state));
  const isUserLoading = useAppSelector((state) => selectUserLoading(state) || selectIsUserAwaited(state));
  const [wasOpen, setWasOpen] = useState(false);
  const isOpen = (wasOpen || !isUserLoading) && !(isSignedIn && isTokenAwaited);
  if (isOpen && !wasOpen) setWasOpen(true);
  return isOpen;
};
