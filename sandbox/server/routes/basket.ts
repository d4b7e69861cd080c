/*
 * Reads, extends and empties the basket of an account. `accountIdOf` comes first in each route, so
 * a request for an account that the user can't use fails before the bookmaker is asked to do
 * anything.
 */
import type { Context } from 'hono';
import { readBody } from '../body';
import { type Router, requireAccount, type ServerEnv, type Services } from '../context';
import { invalidRequest } from '../errors';
import { readLocale } from '../query';
import { readChoice } from './choice';

export function addBasket(routes: Router, { world }: Services): void {
  const { bookmaker } = world;
  const accountIdOf = (context: Context<ServerEnv>) =>
    requireAccount(context, world, context.req.param('id')).id;

  const respond = (context: Context<ServerEnv>, accountId: string) =>
    context.json(bookmaker.basket(accountId, readLocale(context)));

  routes.get('/accounts/:id/basket', (context) => respond(context, accountIdOf(context)));

  routes.patch('/accounts/:id/basket', async (context) => {
    const accountId = accountIdOf(context);
    const choice = readChoice(await readBody(context));
    // `choose` reports a refusal through its result and doesn't throw. Without this check, the app
    // would get a 200 for an outcome that wasn't added.
    if (!bookmaker.choose(accountId, choice)) throw invalidRequest('This outcome is not on offer');
    return respond(context, accountId);
  });

  routes.delete('/accounts/:id/basket', (context) => {
    // Without an entry id, `drop` removes all entries.
    bookmaker.drop(accountIdOf(context));
    return context.body(null, 204);
  });

  routes.delete('/accounts/:id/basket/:entryId', (context) => {
    bookmaker.drop(accountIdOf(context), context.req.param('entryId'));
    return context.body(null, 204);
  });
}
