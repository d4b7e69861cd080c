import { type EffectCallback, useEffect, useState } from 'react';
import { selectAccountUser, selectIsUserAwaited, selectUserLoading } from '@/account/provider/selectors';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useAppSelector } from '@/core/store';

/**
 * Calls `request`, which requests the user's token for a game, when the screen opens and when `key` changes. Does
 * nothing while `key` is undefined. Returns true until `request` has been called, so that the game doesn't start
 * without the token.
 */
export const useTokenRequest = (key: string | undefined, request: EffectCallback) => {
  const [requestedKey, setRequestedKey] = useState<string>();
  const send = useEffectEvent(request);
  useEffect(() => {
    setRequestedKey(key);
    if (key) return send();
  }, [key, send]);
  return !!key && key !== requestedKey;
};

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
