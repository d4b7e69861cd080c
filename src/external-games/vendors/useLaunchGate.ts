import { useState } from 'react';
import { selectAccountUser, selectIsUserAwaited, selectUserLoading } from '@/account/provider/selectors';
import { useAppSelector } from '@/core/store';

/**
 * Returns true when the game can open: neither the user's profile nor the token for the game is loading. If only the
 * profile is loaded again later, the game stays open.
 */
export const useLaunchGate = (isTokenAwaited: boolean) => {
  const isSignedIn = useAppSelector((state) => !!selectAccountUser(state));
  const isUserLoading = useAppSelector((state) => selectUserLoading(state) || selectIsUserAwaited(state));
  const [wasOpen, setWasOpen] = useState(false);
  const isOpen = (wasOpen || !isUserLoading) && !(isSignedIn && isTokenAwaited);
  if (isOpen && !wasOpen) setWasOpen(true);
  return isOpen;
};
