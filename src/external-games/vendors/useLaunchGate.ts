import { type EffectCallback, useContext, useEffect, useState } from 'react';
import { selectAccountUser, selectIsUserAwaited, selectUserLoading } from '@/account/provider/selectors';
import type { RequestState } from '@/api/errors';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useAppSelector } from '@/core/store';
import { ReopenContext } from './reopening';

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
 * Games don't open with an older token, because it may have expired. Keep this time short: a game with an expired token
 * asks the user to open it again, and must then get a new one.
 */
const MAX_TOKEN_AGE_MS = 60_000;

/** If the server takes longer to replace an old token, the game opens with the old one, which may still be valid. */
const MAX_WAIT_FOR_NEW_TOKEN_MS = 10_000;

/** Returns how long the request for a game's token may take. Undefined if there is no old token to open the game with. */
export const getTokenTimeout = (hasOldToken: boolean) =>
  hasOldToken ? MAX_WAIT_FOR_NEW_TOKEN_MS : undefined;

/**
 * Returns whether the last request for a game's token had succeeded shortly before the screen opened. The result doesn't
 * change while the token gets older, because a new one would restart the game. Returns false if the game opens again on
 * the same screen, because it may have used the token already.
 */
export const useHadRecentToken = ({ respondedAt = 0 }: RequestState) => {
  const [repeats] = useContext(ReopenContext);
  const [wasRecent] = useState(() => !repeats && Math.abs(Date.now() - respondedAt) < MAX_TOKEN_AGE_MS);
  return wasRecent;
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
