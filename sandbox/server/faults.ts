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
  /** Which requests, a star standing for any text: '/api/events*'. All of the interface if not told. */
  path?: string;
  /** 'POST', say; any if not told. */
  method?: string;
  /** How many requests it befalls. All until `clear` if not told. */
  times?: number;
  /** Befalls each second, third … request only. */
  every?: number;
  /** Milliseconds before the answer. */
  delay?: number;
  /** Answers with this status instead of what was asked for. */
  status?: ContentfulStatusCode;
  /** The error code that goes with the status. */
  code?: string;
  /** Leaves this field out of the answer: 'items.0.tournament.name', or 'items.*.tournament.name' for all. */
  without?: string;
  /** A stream opens and never says a word. */
  silent?: boolean;
  /** Does what was asked for, and loses the answer on its way. */
  cut?: boolean;
  /** The same without a word: over a connection that served before, a browser then asks again by itself. */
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

async function withoutField(answer: Response, field: string): Promise<Response> {
  const { status, headers } = answer;
  if (!headers.get('content-type')?.includes('json')) return answer;
  const body: unknown = await answer.json();
  leaveOut(body, field.split('.'));
  headers.delete('content-length');
  return new Response(JSON.stringify(body), { status, headers });
}

async function fallSilent({ status, headers, body }: Response): Promise<Response> {
  await body?.cancel();
  // Without a first word the answer itself would be held back.
  const start = (stream: ReadableStreamDefaultController) => stream.enqueue(encoder.encode(': open\n\n'));
  return new Response(new ReadableStream({ start }), { status, headers });
}

/**
 * What comes is no answer, so that pages fail as requests do. If nothing came, a browser would send the request again
 * by itself, and nobody missed the answer.
 */
async function loseAnswer({ outgoing }: HttpBindings): Promise<Response> {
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
  /** How many requests of its pattern have come. */
  seen: number;
}

/** Makes the server as bad as real ones sometimes are. */
export class Faults {
  private active: ActiveFault[] = [];
  private readonly stopped = new AbortController();

  constructor(
    private readonly streams: Streams,
    private readonly updates: Updates,
  ) {
    // Any number of requests wait at once; Node takes more than ten for a leak.
    setMaxListeners(0, this.stopped.signal);
  }

  /** Of several faults for one request the latest befalls it. */
  add(fault: Fault): void {
    this.active.unshift({ ...fault, seen: 0 });
  }

  clear(): void {
    this.active = [];
  }

  /** Ends every open stream, as a restarted server does. New ones are welcome at once. */
  dropStreams(): void {
    this.streams.closeAll();
  }

  /** Every open stream stays open and says no more, as over a connection that died. New ones are as ever. */
  silenceStreams(): void {
    this.streams.silenceAll();
  }

  /** Ends every open stream, and refuses to go on from where any of them was: a client needs a new position. */
  refuseCursors(): void {
    this.updates.refuseCursors();
    this.streams.closeAll();
  }

  /** Sends a message that isn't JSON down every open stream. */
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
    // An answer that is set over another one inherits its headers.
    const change = async (answer: Promise<Response>) => {
      const changed = await answer;
      context.res = undefined;
      context.res = changed;
    };
    if (fault?.without) await change(withoutField(context.res, fault.without));
    if (fault?.silent) await change(fallSilent(context.res));
    if (fault?.cut) await change(loseAnswer(context.env));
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
