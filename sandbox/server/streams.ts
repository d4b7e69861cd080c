import type { Context } from 'hono';
import { type Habits, rewriteMessage } from './habits';

const COMMENT_INTERVAL_MS = 15_000;
/** If a client has more unread bytes than this, its connection is closed. The client then reconnects by itself. */
const UNREAD_LIMIT = 16 * 1024 * 1024;

const encoder = new TextEncoder();

export const encodeMessage = (message: object) => encoder.encode(`data: ${JSON.stringify(message)}\n\n`);

export type Send = (message: Uint8Array) => void;

interface OpenStream {
  controller: ReadableStreamDefaultController<Uint8Array>;
  /**
   * The timer that regularly sends a line without content, because clients reconnect if they receive nothing for a long
   * time.
   */
  comments: NodeJS.Timeout;
  /** Stops sending updates to this client, such as changed odds. */
  unfollow?: () => void;
}

/** All connections on which clients currently receive messages, such as changed odds (server-sent events). */
export class Streams {
  private readonly open = new Set<OpenStream>();

  constructor(private readonly habits: Habits) {}

  /**
   * Returns the body of a response that sends live updates to a client, such as changed odds. `follow` receives a
   * function that sends an update, and returns a function that ends the updates.
   */
  start(follow: (send: Send) => () => void): ReadableStream<Uint8Array> {
    let stream: OpenStream;
    return new ReadableStream<Uint8Array>(
      {
        start: (controller) => {
          const sendComment = () => this.send(stream, encoder.encode(': still here\n\n'));
          stream = { controller, comments: setInterval(sendComment, COMMENT_INTERVAL_MS) };
          this.open.add(stream);
          this.send(stream, encoder.encode(': open\n\n'));
          stream.unfollow = follow((message) => this.send(stream, rewriteMessage(this.habits, message)));
          if (!this.open.has(stream)) stream.unfollow();
        },
        cancel: () => this.forget(stream),
      },
      new ByteLengthQueuingStrategy({ highWaterMark: UNREAD_LIMIT }),
    );
  }

  sendText(text: string): void {
    const bytes = encoder.encode(text);
    for (const stream of this.open) this.send(stream, bytes);
  }

  /** Sends nothing more to the connected clients but keeps their connections open. */
  silenceAll(): void {
    for (const stream of this.open) this.forget(stream);
  }

  closeAll(): void {
    for (const stream of this.open) this.close(stream);
  }

  private send(stream: OpenStream, bytes: Uint8Array): void {
    if (!this.open.has(stream)) return;
    stream.controller.enqueue(bytes);
    if ((stream.controller.desiredSize ?? 0) <= 0) this.close(stream);
  }

  private close(stream: OpenStream): void {
    this.forget(stream);
    stream.controller.close();
  }

  private forget(stream: OpenStream): void {
    this.open.delete(stream);
    clearInterval(stream.comments);
    stream.unfollow?.();
  }
}

export const respondWithStream = (context: Context, stream: ReadableStream<Uint8Array>) =>
  context.body(stream, 200, {
    'content-type': 'text/event-stream; charset=utf-8',
    'cache-control': 'no-store',
  });
