import { setMaxListeners } from 'node:events';
import { setTimeout as pause } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { HonoRequest, MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { ServerEnv } from './context';
import { ApiError } from './errors';
import type { Streams } from './streams';
import type { Updates } from './updates';

export interface Fault {
  /**
   * The address of the requests that are delayed or fail. A star stands for any text, for example '/api/events*'. By
   * default, all requests to the API.
   */
  path?: string;
  /** The HTTP method, for example 'POST'. By default, any method. */
  method?: string;
  /** How many requests are delayed or fail. By default, all until `clear` is called. */
  times?: number;
  /** With 2, only every second request is delayed or fails, with 3 every third one, and so on. */
  every?: number;
  /** Milliseconds to wait before the response. */
  delay?: number;
  /** Responds with an error and this HTTP status, such as 500, instead of the usual response. */
  status?: ContentfulStatusCode;
  /** The error code to respond with, such as 'BET_SUSPENDED'. Has no effect without an HTTP `status`. */
  code?: string;
  /** Removes a field from the response: 'items.0.tournament.name', or 'items.*.tournament.name' for all items. */
  without?: string;
  /** Accepts a request for a stream of updates, but never sends an update. */
  silent?: boolean;
  /** Carries out the request, then cuts the connection so that the response is lost. */
  cut?: boolean;
  /**
   * Carries out the request, then closes the connection without sending any data. On a reused connection, browsers then
   * repeat the request by themselves.
   */
  hangUp?: boolean;
}

const encoder = new TextEncoder();

function leaveOut(record: unknown, [name, ...rest]: string[]): void {
  if (typeof record !== 'object' || record === null || name === undefined) return;
  for (const key of name === '*' ? Object.keys(record) : [name]) {
    if (rest.length === 0) Reflect.deleteProperty(record, key);
    else leaveOut(Reflect.get(record, key), rest);
  }
}

async function withoutField(response: Response, field: string): Promise<Response> {
  const { status, headers } = response;
  if (!headers.get('content-type')?.includes('json')) return response;
  const body: unknown = await response.json();
  leaveOut(body, field.split('.'));
  headers.delete('content-length');
  return new Response(JSON.stringify(body), { status, headers });
}

async function withholdBody({ status, headers, body }: Response): Promise<Response> {
  await body?.cancel();
  // Send a line that clients ignore, because the response's headers are only sent together with the first data.
  const start = (stream: ReadableStreamDefaultController) => stream.enqueue(encoder.encode(': open\n\n'));
  return new Response(new ReadableStream({ start }), { status, headers });
}

/**
 * Sends a text that isn't a valid HTTP response, so that the request fails in the app. If nothing were sent, browsers
 * would repeat the request by themselves.
 */
async function dropResponse({ outgoing }: HttpBindings): Promise<Response> {
  outgoing.socket?.end('The connection was cut.\n');
  return RESPONSE_ALREADY_SENT;
}

async function hangUp({ outgoing }: HttpBindings): Promise<Response> {
  outgoing.socket?.destroy();
  return RESPONSE_ALREADY_SENT;
}

function matches(pattern: string, path: string): boolean {
  const parts = pattern.split('*').map((text) => text.replace(/[\\^$.+?()[\]{}|]/g, '\\$&'));
  return new RegExp(`^${parts.join('.*')}$`).test(path);
}

interface ActiveFault extends Fault {
  /**
   * Counts the requests with the fault's `path` and `method`. If `every` is 2, only every second one is delayed or
   * fails.
   */
  seen: number;
}

/** Simulates faults of servers and networks. */
export class Faults {
  private active: ActiveFault[] = [];
  private readonly stopped = new AbortController();

  constructor(
    private readonly streams: Streams,
    private readonly updates: Updates,
  ) {
    // Turn off the warning that Node prints if more than ten requests wait for the same signal.
    setMaxListeners(0, this.stopped.signal);
  }

  /**
   * Delays requests or makes them fail, as `fault` describes. If several faults match a request, only the one that was
   * added last applies.
   */
  add(fault: Fault): void {
    this.active.unshift({ ...fault, seen: 0 });
  }

  clear(): void {
    this.active = [];
  }

  /**
   * Closes all connections on which clients receive updates, like a server that restarts. Clients can reconnect at
   * once.
   */
  dropStreams(): void {
    this.streams.closeAll();
  }

  /**
   * Stops sending changes, such as new odds, but keeps the connections open. Clients that reconnect receive changes
   * again.
   */
  silenceStreams(): void {
    this.streams.silenceAll();
  }

  /**
   * Closes all connections on which clients receive updates. Clients that reconnect can't continue after their last
   * update, and must load all matches again.
   */
  refuseCursors(): void {
    this.updates.refuseCursors();
    this.streams.closeAll();
  }

  /** Sends a message with invalid JSON to all clients that receive live updates, such as new odds. */
  garbleStreams(): void {
    this.streams.sendText('data: {"cursor":"cut sho\n\n');
  }

  stop(): void {
    this.stopped.abort();
  }

  readonly middleware: MiddlewareHandler<ServerEnv> = async (context, next) => {
    const fault = this.take(context.req);
    if (fault?.delay) {
      await pause(fault.delay, undefined, { signal: this.stopped.signal }).catch(() => undefined);
    }
    if (fault?.status) throw new ApiError(fault.status, fault.code ?? 'UNKNOWN', 'Refused on demand');
    await next();
    // Replaces the response to the app. Sets `context.res` to undefined first, because Hono would otherwise copy the
    // headers of the old response to the new one.
    const change = async (response: Promise<Response>) => {
      const changed = await response;
      context.res = undefined;
      context.res = changed;
    };
    if (fault?.without) await change(withoutField(context.res, fault.without));
    if (fault?.silent) await change(withholdBody(context.res));
    if (fault?.cut) await change(dropResponse(context.env));
    if (fault?.hangUp) await change(hangUp(context.env));
  };

  private take({ path, method }: HonoRequest): Fault | undefined {
    const fault = this.active.find((candidate) => {
      if (!matches(candidate.path ?? '/api/*', path)) return false;
      if (candidate.method && candidate.method !== method) return false;
      candidate.seen += 1;
      return candidate.seen % (candidate.every ?? 1) === 0;
    });
    if (fault?.times !== undefined) {
      fault.times -= 1;
      if (fault.times <= 0) this.active = this.active.filter((other) => other !== fault);
    }
    return fault;
  }
}
