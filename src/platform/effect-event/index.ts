import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Returns a function that always calls the latest callback. React's own `useEffectEvent` keeps calling the first
 * callback in components that are wrapped in `memo`, as every `observer` is.
 */
export const useEffectEvent = <Given extends unknown[], Result>(callback: (...given: Given) => Result) => {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...given: Given) => latest.current(...given), []);
};
