import type { Router, Services } from '../context';
import { readLocale } from '../query';

export function addSports(routes: Router, { world }: Services): void {
  routes.get('/sports', (context) => context.json({ items: world.sports(readLocale(context)) }));
}
