/*
 * Lists the banners with picture names for the requested language and a period around the world's
 * current time.
 */
import type { Router, Services } from '../context';
import { banners } from '../pictures/banners';
import { originOf, readLocale } from '../query';

const DAY = 24 * 3_600_000;

export function addBanners(routes: Router, { world }: Services): void {
  routes.get('/banners', (context) => {
    const locale = readLocale(context);
    // Counts from the world's clock. A banner without its own days is active from yesterday until
    // tomorrow.
    const inDays = (days: number) => new Date(world.now() + days * DAY).toISOString();
    return context.json({
      host: `${originOf(context)}/pictures/banners`,
      items: banners.map(({ name, from = -1, to = 1 }) => ({
        imageId: `${name}-${locale}.svg`,
        name,
        activeFrom: inDays(from),
        activeTo: inDays(to),
      })),
    });
  });
}
