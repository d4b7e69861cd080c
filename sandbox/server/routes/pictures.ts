import { Hono } from 'hono';
import type { Services } from '../context';
import { notFound } from '../errors';
import { drawCrest } from '../pictures';
import { parseId } from '../query';

export const picturesRoutes = ({ world }: Services) =>
  new Hono().get('/competitors/:file{.+\\.svg}', (context) => {
    const id = parseId(context.req.param('file').replace('.svg', ''), 'competitor-id');
    const competitor = world.competitor(id);
    if (!competitor) throw notFound(`No competitor ${id}`);
    return context.body(drawCrest(competitor), 200, {
      'content-type': 'image/svg+xml',
      'cache-control': 'public, max-age=3600',
    });
  });
