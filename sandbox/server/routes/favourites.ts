import { type Router, requireUser, type Services } from '../context';
import { notFound } from '../errors';
import { parseId, readIds, readLocale } from '../query';

export function addFavourites(routes: Router, { world }: Services): void {
  routes.get('/favorite-events', (context) =>
    context.json({ eventIds: requireUser(context).favouriteEventIds }),
  );

  routes.put('/favorite-events/:id', (context) => {
    const user = requireUser(context);
    const id = parseId(context.req.param('id'), 'event-id');
    if (world.events({ ids: [id] }, readLocale(context)).length === 0) throw notFound(`No event ${id}`);
    if (!user.favouriteEventIds.includes(id)) user.favouriteEventIds.push(id);
    return context.body(null, 204);
  });

  // Removes the matches with the requested ids from the favourites. If the request contains no ids, removes all
  // matches.
  routes.delete('/favorite-events', (context) => {
    const user = requireUser(context);
    const ids = readIds(context, 'event-ids');
    user.favouriteEventIds = ids ? user.favouriteEventIds.filter((id) => !ids.includes(id)) : [];
    return context.body(null, 204);
  });
}
