import type { HttpBindings } from '@hono/node-server';
import type { Context, Hono } from 'hono';
import type { Account, User, World } from '../world';
import type { Sessions } from './authorization/sessions';
import type { Captcha } from './captcha';
import { ApiError, notFound } from './errors';
import type { Launch } from './games/launches';
import type { Habits } from './habits';
import type { Streams } from './streams';
import type { Updates } from './updates';

/** The parts of the simulated betting server that its routes use. */
export interface Services {
  world: World;
  streams: Streams;
  updates: Updates;
  sessions: Sessions;
  captcha: Captcha;
  habits: Habits;
  /** Each game that a user has opened, such as the crash game. The latest comes last. */
  launches: Launch[];
  /** Returns the time in milliseconds since 1970. */
  now(): number;
  /** Advances the simulated matches to the present. By themselves, they only advance once a second. */
  catchUp(): void;
}

export interface ServerEnv {
  Bindings: HttpBindings;
  /** The user whose valid token came with the request. */
  Variables: { user?: User };
}

export type Router = Hono<ServerEnv>;

export function requireUser(context: Context<ServerEnv>): User {
  const user = context.get('user');
  if (!user) throw new ApiError(401, 'CLIENT_ERROR', 'Unauthorized', 'Sign in first');
  return user;
}

/** Returns the user's account. Throws if the request's address contains the id of another account. */
export function accountOf(context: Context<ServerEnv>, world: World): Account {
  const { accountId } = requireUser(context);
  return requireAccount(context, world, context.req.query('account-id') || accountId);
}

/** Returns the account with this id. Throws if it isn't the user's own. */
export function requireAccount(context: Context<ServerEnv>, world: World, id: string | undefined): Account {
  const user = requireUser(context);
  const account = id === user.accountId ? world.account(id) : undefined;
  if (!account) throw notFound(`No account ${id} of yours`);
  return account;
}
