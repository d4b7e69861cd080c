import { useEffect, useRef } from 'react';

function useValueOfLastDrawing<Value, AtFirst>(value: Value, atFirst: AtFirst): Value | AtFirst {
  const last = useRef<Value | AtFirst>(atFirst);
  useEffect(() => {
    last.current = value;
  });
  return last.current;
}

/** @kept What the value was at the component's previous drawing; nothing at the first. */
export function usePrevious<Value>(value: Value): Value | undefined {
  return useValueOfLastDrawing(value, undefined);
}

/** What the value was at the component's previous drawing; at the first, what it is now. */
export function usePreviousOrCurrent<Value>(value: Value): Value {
  return useValueOfLastDrawing(value, value);
}
