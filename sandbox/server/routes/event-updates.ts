import type { Router, Services } from '../context';
import { readFlag, readLocale } from '../query';

/** How a client that knows no position yet says so. */
const NO_CURSOR = ['', 'null', 'undefined'];

export function addEventUpdates(routes: Router, { updates }: Services): void {
  routes.get('/events/updates', (context) => {
    const cursor = context.req.query('cursor') ?? '';
    const stream = updates.open({
      locale: readLocale(context),
      topOnly: readFlag(context, 'top') ?? false,
      cursor: NO_CURSOR.includes(cursor) ? undefined : cursor,
      reloadIdsToSkip: (context.req.queries('reload-ids-to-skip') ?? []).flatMap((ids) => ids.split(',')),
    });
    return context.body(stream, 200, {
      'content-type': 'text/event-stream; charset=utf-8',
      'cache-control': 'no-store',
    });
  });
}
