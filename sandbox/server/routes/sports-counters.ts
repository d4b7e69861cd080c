import type { Context } from 'hono';
import type { Router, Services } from '../context';
import { readFlag, readPeriod } from '../query';

export function addSportsCounters(routes: Router, { world }: Services): void {
  /**
   * Returns true if related sports, such as cyber football and cybersport, should be counted separately. Clients send
   * `aggregate-by-generic=true` to have them counted together.
   */
  const isSeparate = (context: Context) => !readFlag(context, 'aggregate-by-generic');

  routes.get('/sports-counters/live', (context) =>
    context.json({ items: world.counters('live', { separately: isSeparate(context) }) }),
  );
  routes.get('/sports-counters/line', (context) =>
    context.json({
      items: world.counters('line', { ...readPeriod(context), separately: isSeparate(context) }),
    }),
  );

  routes.get('/counters/events', (context) => {
    const live = readFlag(context, 'live') ?? false;
    const period = live ? {} : readPeriod(context);
    const byTournament = new Map<number, number>();
    for (const { tournament } of world.events({ live, ...period }, 'en')) {
      byTournament.set(tournament.id, (byTournament.get(tournament.id) ?? 0) + 1);
    }
    return context.json({
      bySport: world.counters(live ? 'live' : 'line', { ...period, separately: isSeparate(context) }),
      byTournament: [...byTournament].map(([id, count]) => ({ id, count })),
    });
  });
}
