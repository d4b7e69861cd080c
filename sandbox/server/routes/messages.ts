import type { Context } from 'hono';
import type { MessageQuery } from '../../world';
import { type Router, requireUser, type Services } from '../context';
import { notFound } from '../errors';
import { parseId, readFlag, readLocale, readTime } from '../query';

const PAGE = 10;

function readQuery(context: Context): MessageQuery {
  const { offset, limit } = context.req.query();
  return {
    offset: offset ? parseId(offset, 'offset') : 0,
    limit: limit ? parseId(limit, 'limit') : PAGE,
    direct: readFlag(context, 'direct'),
    read: readFlag(context, 'read'),
    from: readTime(context, 'from'),
    to: readTime(context, 'to'),
  };
}

export function addMessages(routes: Router, { world: { messages } }: Services): void {
  routes.get('/messages', (context) =>
    context.json(messages.page(requireUser(context).id, readQuery(context), readLocale(context))),
  );

  routes.get('/messages/count', (context) => {
    const { broadcast, direct } = messages.unread(requireUser(context).id);
    return context.json({ broadcast_unread: broadcast, direct_unread: direct });
  });

  routes.put('/messages', (context) => {
    messages.read(requireUser(context).id);
    return context.body(null, 204);
  });

  routes.put('/messages/:id', (context) => {
    const id = parseId(context.req.param('id'), 'message-id');
    if (!messages.read(requireUser(context).id, id)) throw notFound(`No message ${id} of yours`);
    return context.body(null, 204);
  });
}
