import type { Context } from 'hono';
import { parseId } from './query';

export interface KeyedPage {
  ids: number[];
  paginationKeyForward: string | null;
  paginationKeyBackward: string | null;
}

const keyOf = (id: number | undefined) => (id === undefined ? null : String(id));

function readId(context: Context, name: string): number | undefined {
  const text = context.req.query(name);
  return text ? parseId(text, name) : undefined;
}

/**
 * Returns the requested page of a list of matches. The key of a page is the id of the last match of the previous page,
 * so new matches don't shift the pages.
 */
export function readKeyedPage(
  context: Context,
  longest: number,
  find: (range: { after?: number; before?: number }) => number[],
): KeyedPage {
  const key = readId(context, 'page-key');
  const size = Math.min(readId(context, 'page-size') || longest, longest);
  const isBackward = context.req.query('page-key-direction') === 'BACKWARD';
  const found = find(isBackward ? { before: key } : { after: key });
  const ids = isBackward ? found.slice(-size) : found.slice(0, size);
  const [hasMore, hasPrevious] = [found.length > size, key !== undefined];
  return {
    ids,
    paginationKeyForward: (isBackward ? hasPrevious : hasMore) ? keyOf(ids.at(-1)) : null,
    paginationKeyBackward: (isBackward ? hasMore : hasPrevious) ? keyOf(ids[0]) : null,
  };
}
