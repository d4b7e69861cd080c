import { type EffectCallback, useEffect, useState } from 'react';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';

/**
 * Calls `request` when the screen opens and when `key` changes, but not without a `key`. Returns true until `request`
 * has been called. Don't open the game before that, because it would start without its token.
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
