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

/** What the routes answer from. */
export interface Services {
  world: World;
  streams: Streams;
  updates: Updates;
  sessions: Sessions;
  captcha: Captcha;
  habits: Habits;
  /** The latest last. */
  launches: Launch[];
  /** Milliseconds since 1970. */
  now(): number;
  /** Brings the world to this very moment: by itself it moves once a second. */
  catchUp(): void;
}

export interface ServerEnv {
  Bindings: HttpBindings;
  /** Whose valid token came with the request. */
  Variables: { user?: User };
}

export type Router = Hono<ServerEnv>;

export function requireUser(context: Context<ServerEnv>): User {
  const user = context.get('user');
  if (!user) throw new ApiError(401, 'CLIENT_ERROR', 'Unauthorized', 'Sign in first');
  return user;
}

/** The account that the address names. Right after signing in the app doesn't know its id yet. */
export function accountOf(context: Context<ServerEnv>, world: World): Account {
  const { accountId } = requireUser(context);
  return requireAccount(context, world, context.req.query('account-id') || accountId);
}

/** The account with the id, if it is the user's own. */
export function requireAccount(context: Context<ServerEnv>, world: World, id: string | undefined): Account {
  const user = requireUser(context);
  const account = id === user.accountId ? world.account(id) : undefined;
  if (!account) throw notFound(`No account ${id} of yours`);
  return account;
}
