import { type EffectCallback, useEffect, useState } from 'react';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';

/**
 * Asks for a launch token when the screen opens, and again for each new key; without a key it doesn't. Tells whether
 * that is still to come: the request follows a drawing, in which the game would start without its token.
 */
export const useTokenRequest = (key: string | undefined, request: EffectCallback) => {
  const [askedFor, setAskedFor] = useState<string>();
  const send = useEffectEvent(request);
  useEffect(() => {
    setAskedFor(key);
    if (key) return send();
  }, [key, send]);
  return !!key && key !== askedFor;
};
