import { useState } from 'react';

/**
 * @kept Not used by this app, but by a separate web client. Returns true after the flag has changed from true to false,
 * until it is true again.
 */
export function useCompleted(flag: boolean): boolean {
  const [last, setLast] = useState({ flag, isCompleted: false });
  if (last.flag !== flag) setLast({ flag, isCompleted: !flag });
  return last.isCompleted;
}
