import { useEffect, useRef } from 'react';

function useValueOfLastDrawing<Value, AtFirst>(value: Value, atFirst: AtFirst): Value | AtFirst {
  const last = useRef<Value | AtFirst>(atFirst);
  useEffect(() => {
    last.current = value;
  });
  return last.current;
}

/**
 * @kept Not used by this app, but by a separate web client. Returns the value of the previous render, or undefined in
 * the first one.
 */
export function usePrevious<Value>(value: Value): Value | undefined {
  return useValueOfLastDrawing(value, undefined);
}

/** Returns the value of the previous render, or the current value in the first one. */
export function usePreviousOrCurrent<Value>(value: Value): Value {
  return useValueOfLastDrawing(value, value);
}
