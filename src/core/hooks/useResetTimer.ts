import { useEffect } from 'react';
import { useEffectEvent } from './useEffectEvent';

/** @kept Calls `reset` when the value becomes another number than 0, the first drawing included. */
export function useResetTimer(
  isEnabled: boolean,
  value: number | string | undefined,
  reset: () => void,
): void {
  const handleChange = useEffectEvent((changed: typeof value) => {
    if (isEnabled && Number(changed)) reset();
  });

  useEffect(() => handleChange(value), [value, handleChange]);
}
