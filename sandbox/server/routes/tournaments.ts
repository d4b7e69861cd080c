import type { Router, Services } from '../context';
import { readFlag, readIds, readLocale, readPeriod, readTop } from '../query';
import { containsWords, readNameFilter } from '../search';

const LONGEST_PAGE = 200;

export function addTournaments(routes: Router, { world }: Services): void {
  routes.get('/tournaments', (context) => {
    const query = {
      ids: readIds(context, 'ids'),
      sportIds: readIds(context, 'sport-id'),
      includeSubsports: readFlag(context, 'include-subsports'),
      top: readTop(context),
      ...readPeriod(context),
    };
    return context.json({ items: world.tournaments(query, readLocale(context)) });
  });

  routes.get('/v2/tournaments', (context) => {
    const live = readFlag(context, 'event-liveliness');
    const matches = readNameFilter(context);
    // `page-key` is the id of the last tournament of the previous page. Tournaments are sorted by id.
    const [key = 0] = readIds(context, 'page-key') ?? [];
    const [size = LONGEST_PAGE] = readIds(context, 'page-size') ?? [];
    const query = {
      ids: readIds(context, 'ids'),
      sportIds: readIds(context, 'sport-ids'),
      includeSubsports: readFlag(context, 'include-subsports'),
      top: readTop(context, 'tournament-tag-ids'),
      // Return tournaments that only have live matches if the parameter `event-liveliness` is true. Without this
      // parameter, return them only if the client searches for a tournament by its name.
      includesLiveOnly: live ?? !!matches,
      ...readPeriod(context),
    };
    const found = world
      .tournaments(query, readLocale(context))
      .filter(
        ({ id, name, lineEventCount, totalEventCount }) =>
          id > key && (!live || totalEventCount > lineEventCount) && (!matches || matches(name)),
      );
    const items = found.slice(0, Math.min(size, LONGEST_PAGE));
    return context.json({
      items,
      ...(items.length < found.length && { paginationKey: String(items.at(-1)?.id) }),
    });
  });

  routes.get('/tournaments/search', (context) => {
    const matches = containsWords(context.req.query('query'));
    const query = { sportIds: readIds(context, 'sport-id'), includesLiveOnly: true };
    const items = world.tournaments(query, readLocale(context)).filter(({ name }) => matches(name));
    return context.json({ items });
  });
}
