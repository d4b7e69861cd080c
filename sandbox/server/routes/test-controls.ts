import { type Context, Hono } from 'hono';
import type { Services } from '../context';
import { invalidRequest, notFound } from '../errors';

function readSum(context: Context, name: string): number {
  const text = context.req.query(name) ?? '0';
  if (!/^-?\d+$/.test(text)) throw invalidRequest(`${name} is a number of hundredths: "${text}"`);
  return Number(text);
}

/**
 * Controls for manual tests, while the app is running.
 *
 * Take 500 from the balance of the user with this login. Amounts are in hundredths. The parameters `bonus` and
 * `reserved` change the bonus money, and the money that is reserved for withdrawals:
 *
 *   curl -X POST 'localhost:4100/sandbox/money?login=77010000001&balance=-50000'
 *
 * Sign the user out on all devices:
 *
 *   curl -X POST 'localhost:4100/sandbox/revoke?login=77010000001'
 *
 * Set the highest odds that users can win in the next round of any game. With 0, the user loses this round:
 *
 *   curl -X POST 'localhost:4100/sandbox/games?odds=3'
 */
export function testControlRoutes({ world, sessions }: Services) {
  const readUser = (context: Context) => {
    const login = context.req.query('login');
    const user = world.users().find((candidate) => candidate.login === login);
    if (!user) throw notFound(`Nobody has the login "${login}"`);
    return user;
  };
  return new Hono()
    .post('/money', (context) => {
      const change = {
        balance: readSum(context, 'balance'),
        bonus: readSum(context, 'bonus'),
        reserved: readSum(context, 'reserved'),
      };
      try {
        world.moveMoney(readUser(context).accountId, change);
      } catch (error) {
        throw error instanceof RangeError ? invalidRequest(error.message) : error;
      }
      return context.body(null, 204);
    })
    .post('/games', (context) => {
      const odds = Number(context.req.query('odds') || Number.NaN);
      if (!(odds >= 0)) throw invalidRequest('odds is a number, such as 1.5');
      world.games.setNext(odds);
      return context.body(null, 204);
    })
    .post('/revoke', (context) => {
      sessions.revoke(readUser(context).id);
      return context.body(null, 204);
    });
}
