import type { Context } from 'hono';
import type { Router, Services } from '../context';
import { parseId, readLocale, readTop } from '../query';
import { respondWithStream } from '../streams';

/**
 * The parameter `cursor` identifies the last live update that a client has received. Clients that haven't received any
 * send one of these values.
 */
const NO_CURSOR = ['', 'null', 'undefined'];

export function addEventUpdates(routes: Router, { updates }: Services): void {
  const respond = (context: Context, eventId?: number) => {
    const cursor = context.req.query('cursor') ?? '';
    const stream = updates.open({
      eventId,
      locale: readLocale(context),
      topOnly: readTop(context) ?? false,
      cursor: NO_CURSOR.includes(cursor) ? undefined : cursor,
      reloadIdsToSkip: (context.req.queries('reload-ids-to-skip') ?? []).flatMap((ids) => ids.split(',')),
    });
    return respondWithStream(context, stream);
  };

  routes.get('/events/updates', (context) => respond(context));
  routes.get('/events/:id/probabilities/updates', (context) =>
    respond(context, parseId(context.req.param('id'), 'event-id')),
  );
}
