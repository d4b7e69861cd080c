import type { Context } from 'hono';
import { readBody, readText } from '../body';
import { type Router, requireUser, type ServerEnv, type Services } from '../context';
import { invalidRequest } from '../errors';

/** Adds the routes that create tokens for playing games such as the crash game. */
export function addLaunchTokens(routes: Router, { sessions }: Services): void {
  const respond = async (context: Context<ServerEnv>, ownVendor?: string) => {
    const { id, accountId } = requireUser(context);
    const body = await readBody(context);
    const vendor = ownVendor ?? readText(body, 'gameVendor');
    if (readText(body, 'accountId') !== accountId || !vendor) {
      throw invalidRequest('A game is launched for an account of yours, at a vendor');
    }
    return context.json({ token: sessions.createLaunchToken(id, vendor) });
  };
  routes.post('/virtual-games/betgames/token', (context) => respond(context, 'BET_GAMES'));
  routes.post('/virtual-game-tokens', (context) => respond(context));
}
