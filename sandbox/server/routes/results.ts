import { setImmediate } from 'node:timers/promises';
import type { Context } from 'hono';
import type { CompletionStatus, ResultRecord } from '../../world';
import type { Router, Services } from '../context';
import { invalidRequest } from '../errors';
import { parseId, readDay, readFlag, readIds, readLocale, readPeriod } from '../query';
import { containsText } from '../search';

/**
 * How many matches of earlier days are simulated without a pause. Each takes 0.2 ms, during which no stream can send
 * messages.
 */
const PLAYED_AT_ONCE = 50;

const LONGEST_PAGE = 100;

function readCompletionStatus(context: Context): CompletionStatus | undefined {
  const text = context.req.query('completion-status');
  if (!text) return undefined;
  if (text !== 'LIVE' && text !== 'ENDED') throw invalidRequest(`No such completion-status: "${text}"`);
  return text;
}

function readId(context: Context, name: string): number | undefined {
  const text = context.req.query(name);
  return text ? parseId(text, name) : undefined;
}

export function addResults(routes: Router, { world: { results } }: Services): void {
  async function recordsOf(ids: readonly number[], context: Context): Promise<ResultRecord[]> {
    const locale = readLocale(context);
    const records: ResultRecord[] = [];
    for (let index = 0; index < ids.length; index += PLAYED_AT_ONCE) {
      if (index > 0) await setImmediate();
      const part = ids.slice(index, index + PLAYED_AT_ONCE);
      records.push(...part.flatMap((id) => results.record(id, locale) ?? []));
    }
    return records;
  }

  routes.get('/sports-counters/results', (context) =>
    context.json({ items: results.count(readDay(context, 'date')).bySport }),
  );
  routes.get('/counters/event-results', (context) => context.json(results.count(readPeriod(context))));

  routes.get('/event-results', async (context) => {
    const ids =
      readIds(context, 'ids') ??
      results.find(
        { ...readDay(context, 'date'), sportIds: readIds(context, 'sportId', 'sport-ids') },
        readLocale(context),
      );
    return context.json({ items: await recordsOf(ids, context) });
  });

  routes.get('/v2/event-results', async (context) => {
    const ids = readIds(context, 'ids');
    if (ids) return context.json({ items: await recordsOf(ids, context) });

    const name = context.req.query('search-query')?.trim();
    const query = {
      ...readPeriod(context),
      sportIds: readIds(context, 'sport-ids'),
      includeSubsports: readFlag(context, 'include-subsports'),
      tournamentIds: readIds(context, 'tournament-ids'),
      completionStatus: readCompletionStatus(context),
      matchesName: name ? containsText(name) : undefined,
    };
    // The key is the id of the last match of the previous page, so new matches don't shift the pages.
    const key = readId(context, 'page-key');
    const size = Math.min(readId(context, 'page-size') || LONGEST_PAGE, LONGEST_PAGE);
    const isBackward = context.req.query('page-key-direction') === 'BACKWARD';
    const found = results.find(
      { ...query, ...(isBackward ? { before: key } : { after: key }) },
      readLocale(context),
    );
    const page = isBackward ? found.slice(-size) : found.slice(0, size);
    const [hasMore, hasPrevious] = [found.length > size, key !== undefined];
    const keyOf = (id: number | undefined) => (id === undefined ? null : String(id));
    return context.json({
      items: await recordsOf(page, context),
      paginationKeyForward: (isBackward ? hasPrevious : hasMore) ? keyOf(page.at(-1)) : null,
      paginationKeyBackward: (isBackward ? hasMore : hasPrevious) ? keyOf(page[0]) : null,
    });
  });
}
