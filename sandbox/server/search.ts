import type { Context } from 'hono';

/** Returns a function that checks whether a name contains the typed text. An empty text matches nothing. */
export function containsText(typed = ''): (name: string) => boolean {
  const wanted = typed.trim().toLowerCase();
  return (name) => wanted !== '' && name.toLowerCase().includes(wanted);
}

/**
 * Returns a function that checks whether the name of a team, player or tournament contains the request's search text.
 * Returns undefined if the request has no search text.
 */
export function readNameFilter(context: Context): ((name: string) => boolean) | undefined {
  const typed = context.req.query('search-query')?.trim();
  return typed ? containsText(typed) : undefined;
}
