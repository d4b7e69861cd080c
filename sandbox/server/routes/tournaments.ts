import type { Router, Services } from '../context';
import { readFlag, readIds, readLocale, readTime } from '../query';
import { containsText } from '../search';

export function addTournaments(routes: Router, { world }: Services): void {
  routes.get('/tournaments', (context) => {
    const query = {
      sportIds: readIds(context, 'sport-id'),
      includeSubsports: readFlag(context, 'include-subsports'),
      top: readFlag(context, 'top'),
      scheduledFrom: readTime(context, 'scheduled-from'),
      scheduledTo: readTime(context, 'scheduled-to'),
    };
    return context.json({ items: world.tournaments(query, readLocale(context)) });
  });

  routes.get('/tournaments/search', (context) => {
    const locale = readLocale(context);
    const matches = containsText(context.req.query('query'));
    const found = world
      .tournaments({ sportIds: readIds(context, 'sport-id') }, locale)
      .filter(({ name }) => matches(name));
    const events = found.length > 0 ? world.events({ tournamentIds: found.map(({ id }) => id) }, locale) : [];
    const items = found.map((tournament) => ({
      ...tournament,
      totalEventCount: events.filter((event) => event.tournament.id === tournament.id).length,
    }));
    return context.json({ items });
  });
}
