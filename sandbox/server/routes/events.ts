import type { Context } from 'hono';
import type { Router, Services } from '../context';
import { notFound } from '../errors';
import { parseId, readFlag, readIds, readLocale, readTime } from '../query';
import { containsText } from '../search';

export function addEvents(routes: Router, { world, updates }: Services): void {
  /** A stream opened with this cursor goes on exactly where the answer ends. */
  function addCursor(context: Context) {
    if (readFlag(context, 'with-cursor')) context.header('x-cursor', updates.cursor);
  }

  routes.get('/events', (context) => {
    const query = {
      live: readFlag(context, 'live'),
      top: readFlag(context, 'top'),
      sportIds: readIds(context, 'sport-id', 'sport-ids'),
      tournamentIds: readIds(context, 'tournament-id'),
      ids: readIds(context, 'ids'),
      scheduledFrom: readTime(context, 'scheduled-from'),
      scheduledTo: readTime(context, 'scheduled-to'),
    };
    addCursor(context);
    return context.json({ items: world.events(query, readLocale(context)) });
  });

  routes.get('/events/search', (context) => {
    const matches = containsText(context.req.query('query'));
    const items = world
      .events({ sportIds: readIds(context, 'sport-id') }, readLocale(context))
      .filter(({ competitors }) => competitors.some(({ name }) => matches(name)));
    return context.json({ items });
  });

  routes.get('/events/broadcast-availabilities', (context) => {
    const ids = readIds(context, 'event-ids');
    const events = ids ? world.events({ ids }, readLocale(context)) : [];
    // The big live matches are on television.
    const items = events.map(({ id, live, top }) => ({ eventId: id, available: live && top }));
    return context.json({ items });
  });

  routes.get('/events/:id', (context) => {
    const id = parseId(context.req.param('id'), 'event-id');
    const event = world.event(id, readLocale(context));
    if (!event) throw notFound(`No event ${id}`);
    addCursor(context);
    return context.json(event);
  });

  routes.get('/events/:id/statistics', (context) => {
    const id = parseId(context.req.param('id'), 'event-id');
    const statistics = world.eventStatistics(id);
    if (!statistics) throw notFound(`No statistics of event ${id}`);
    return context.json(statistics);
  });
}
