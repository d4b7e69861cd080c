import type { Router, Services } from '../context';
import { readPeriod } from '../query';

export function addSportsCounters(routes: Router, { world }: Services): void {
  routes.get('/sports-counters/live', (context) => context.json({ items: world.counters('live') }));
  routes.get('/sports-counters/line', (context) =>
    context.json({ items: world.counters('line', readPeriod(context)) }),
  );
}
