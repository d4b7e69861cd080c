import type { Router } from '../context';
import { vendors } from '../games/vendors';

/** Adds a route that lists game companies, and whether users can play their games. Only tests use this route. */
export function addGameVendors(routes: Router): void {
  const open = new Set(Object.values(vendors).map(({ id }) => id));
  const items = [
    ...Array.from(open, (gameVendor) => ({ gameVendor, available: true })),
    { gameVendor: 'CASINO', available: false },
  ];
  routes.get('/game-vendor-settings', (context) => context.json({ items }));
}
