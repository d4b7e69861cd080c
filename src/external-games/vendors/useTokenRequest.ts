import { type EffectCallback, useEffect, useState } from 'react';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';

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
