import { setImmediate } from 'node:timers/promises';
import type { Context } from 'hono';
import type { CompletionStatus, ResultRecord } from '../../world';
import type { Router, Services } from '../context';
import { invalidRequest } from '../errors';
import { readKeyedPage } from '../keyed-page';
import { readDay, readFlag, readIds, readLocale, readPeriod } from '../query';
import { readNameFilter } from '../search';

/**
 * How many matches of earlier days to simulate at once, at 0.2 ms each. The server then handles other requests before
 * it continues.
 */
const PLAYED_AT_ONCE = 50;

const LONGEST_PAGE = 100;

function readCompletionStatus(context: Context): CompletionStatus | undefined {
  const text = context.req.query('completion-status');
  if (!text) return undefined;
  if (text !== 'LIVE' && text !== 'ENDED') throw invalidRequest(`No such completion-status: "${text}"`);
  return text;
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

  routes.get('/sports-counters/results', (context) => {
    const query = { ...readDay(context, 'date'), separately: !readFlag(context, 'aggregate-by-generic') };
    return context.json({ items: results.count(query).bySport });
  });
  routes.get('/counters/event-results', (context) =>
    context.json(
      results.count({ ...readPeriod(context), separately: !readFlag(context, 'aggregate-by-generic') }),
    ),
  );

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

    const query = {
      ...readPeriod(context),
      sportIds: readIds(context, 'sport-ids'),
      includeSubsports: readFlag(context, 'include-subsports'),
      tournamentIds: readIds(context, 'tournament-ids'),
      completionStatus: readCompletionStatus(context),
      matchesNames: readNameFilter(context),
    };
    const { ids: page, ...keys } = readKeyedPage(context, LONGEST_PAGE, (range) =>
      results.find({ ...query, ...range }, readLocale(context)),
    );
    return context.json({ items: await recordsOf(page, context), ...keys });
  });
}
