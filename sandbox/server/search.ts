import type { Context } from 'hono';

/**
 * Returns a function that checks whether a text contains each typed word, in any order. For example, "genoa rome" and
 * "Rome - Genoa" find the match of these teams. Without a word, nothing is found.
 */
export function containsWords(typed = ''): (text: string) => boolean {
  const words = typed.toLowerCase().match(/[^\s,–—-]+/g) ?? [];
  return (text) => words.length > 0 && words.every((word) => text.toLowerCase().includes(word));
}

/**
 * Returns a function that checks whether the names of a match or tournament contain each word of the request's search
 * text. Returns undefined if the request has no search text.
 */
export function readNameFilter(context: Context): ((names: string) => boolean) | undefined {
  const typed = context.req.query('search-query')?.trim();
  return typed ? containsWords(typed) : undefined;
}
