import { countDialogs } from '../dialog';
import { readKey } from './read-key';

/**
 * Calls `onKey` for each key that the user presses, even if nothing has the focus, unless a dialog covers the page.
 * `onKey` returns true if it has handled the key. Returns a function that stops the calls.
 */
export const watchTypedKeys = (onKey: (key: string) => boolean) => {
  const handle = (event: KeyboardEvent) => {
    const key = countDialogs() === 0 && readKey(event);
    if (key && onKey(key)) event.preventDefault();
  };
  document.addEventListener('keydown', handle);
  return () => document.removeEventListener('keydown', handle);
};
