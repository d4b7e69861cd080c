import type { Router, Services } from '../context';
import { readFlag, readIds, readLocale, readPeriod } from '../query';
import { containsText } from '../search';

export function addTournaments(routes: Router, { world }: Services): void {
  routes.get('/tournaments', (context) => {
    const query = {
      ids: readIds(context, 'ids'),
      sportIds: readIds(context, 'sport-id'),
      includeSubsports: readFlag(context, 'include-subsports'),
      top: readFlag(context, 'top'),
      ...readPeriod(context),
    };
    return context.json({ items: world.tournaments(query, readLocale(context)) });
  });

  routes.get('/tournaments/search', (context) => {
    const matches = containsText(context.req.query('query'));
    const query = { sportIds: readIds(context, 'sport-id'), includesLiveOnly: true };
    const items = world.tournaments(query, readLocale(context)).filter(({ name }) => matches(name));
    return context.json({ items });
  });
}
