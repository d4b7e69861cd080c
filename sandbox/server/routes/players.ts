import type { Router, Services } from '../context';
import { readIds, readLocale } from '../query';

export function addPlayers(routes: Router, { world }: Services): void {
  routes.get('/players', (context) =>
    context.json({ items: world.players(readIds(context, 'ids') ?? [], readLocale(context)) }),
  );
}
