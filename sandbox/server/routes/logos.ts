import type { Router, Services } from '../context';
import { type CrestFormat, crestFormat } from '../pictures/crests';
import { originOf, readIds } from '../query';

const EXTENSIONS: Record<CrestFormat, string> = { svg: 'SVG', png: 'PNG' };

export function addLogos(routes: Router, { world }: Services): void {
  routes.get('/logos/:entityType', (context) => {
    const entityType = context.req.param('entityType');
    // Only competitors have logos, not tournaments or players.
    const ids = entityType === 'COMPETITOR' ? (readIds(context, 'ids') ?? []) : [];
    const items = ids.flatMap((entityId) => {
      const format = crestFormat(entityId);
      if (!format || !world.competitor(entityId)) return [];
      const logoUrl = `${originOf(context)}/pictures/competitors/${entityId}.${format}`;
      return [{ entityId, logo: { logoUrl, extension: EXTENSIONS[format] } }];
    });
    return context.json({ entityType, items });
  });
}
