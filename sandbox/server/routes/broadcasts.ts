import { type Router, requireUser, type Services } from '../context';
import { notFound } from '../errors';
import { originOf, parseId, readIds } from '../query';

export function addBroadcasts(routes: Router, { world }: Services): void {
  routes.get('/events/broadcast-availabilities', (context) => {
    const ids = readIds(context, 'event-ids') ?? [];
    return context.json({
      items: ids.map((eventId) => ({ eventId, available: world.hasBroadcast(eventId) })),
    });
  });

  routes.get('/events/:id/broadcasts', (context) => {
    requireUser(context);
    const eventId = parseId(context.req.param('id'), 'event-id');
    if (!world.hasBroadcast(eventId)) throw notFound(`No broadcast of event ${eventId}`);
    const films = `${originOf(context)}/films`;
    return context.json({
      eventId,
      broadcastType: 'HLS',
      broadcastUrl: `${films}/match.m3u8`,
      thumbnailUrl: `${films}/poster.png`,
    });
  });
}
