import { useState } from 'react';

/** @kept True from the moment the flag goes from true to false until it turns true again. */
export function useCompleted(flag: boolean): boolean {
  const [last, setLast] = useState({ flag, isCompleted: false });
  if (last.flag !== flag) setLast({ flag, isCompleted: !flag });
  return last.isCompleted;
}
