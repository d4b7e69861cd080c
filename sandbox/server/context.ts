import type { HttpBindings } from '@hono/node-server';
import type { Context, Hono } from 'hono';
import type { User, World } from '../world';
import type { Sessions } from './authorization/sessions';
import type { Captcha } from './captcha';
import { ApiError } from './errors';
import type { Streams } from './streams';
import type { Updates } from './updates';

/** What the routes answer from. */
export interface Services {
  world: World;
  streams: Streams;
  updates: Updates;
  sessions: Sessions;
  captcha: Captcha;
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
