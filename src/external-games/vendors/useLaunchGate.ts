import { useState } from 'react';
import { selectAccountUser, selectIsUserAwaited, selectUserLoading } from '@/account/provider/selectors';
import { useAppSelector } from '@/core/store';

/**
 * Whether the game can be shown: the user and the vendor's token are settled. A profile that is loaded anew, as after
 * each renewed sign-in, takes no game away.
 */
export const useLaunchGate = (isTokenAwaited: boolean) => {
  const isSignedIn = useAppSelector((state) => !!selectAccountUser(state));
  const isUserLoading = useAppSelector((state) => selectUserLoading(state) || selectIsUserAwaited(state));
  const [wasOpen, setWasOpen] = useState(false);
  const isOpen = (wasOpen || !isUserLoading) && !(isSignedIn && isTokenAwaited);
  if (isOpen && !wasOpen) setWasOpen(true);
  return isOpen;
};
