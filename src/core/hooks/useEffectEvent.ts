import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Gives one function that always calls the latest callback. React's hook of this name keeps the first callback for
 * ever in a component wrapped in `memo`, as every observer is.
 */
export const useEffectEvent = <Given extends unknown[], Result>(callback: (...given: Given) => Result) => {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...given: Given) => latest.current(...given), []);
};
