import type { Context } from 'hono';

/** Returns a function that checks whether a name contains the typed text. An empty text matches nothing. */
export function containsText(typed = ''): (name: string) => boolean {
  const wanted = typed.trim().toLowerCase();
  return (name) => wanted !== '' && name.toLowerCase().includes(wanted);
}

/**
 * Returns a filter for the names that match the request's search text, or undefined if the request has no such text.
 */
export function readNameFilter(context: Context): ((name: string) => boolean) | undefined {
  const typed = context.req.query('search-query')?.trim();
  return typed ? containsText(typed) : undefined;
}
