import type { Context } from 'hono';
import { type Habits, retellMessage } from './habits';

const COMMENT_INTERVAL = 15_000;
/** A reader that falls this far behind is let go; it comes back by itself. */
const UNREAD_LIMIT = 16 * 1024 * 1024;

const encoder = new TextEncoder();

export const encodeMessage = (message: object) => encoder.encode(`data: ${JSON.stringify(message)}\n\n`);

export type Send = (message: Uint8Array) => void;

interface OpenStream {
  controller: ReadableStreamDefaultController<Uint8Array>;
  /** Ends what was begun for the reader. */
  unfollow?: () => void;
}

/** The lines that are open now, whatever is told on them. */
export class Streams {
  private readonly open = new Set<OpenStream>();
  private readonly comments = setInterval(() => this.sendText(': still here\n\n'), COMMENT_INTERVAL);

  constructor(private readonly habits: Habits) {}

  /** `follow` sends what there is to tell, and gives the way to stop. */
  start(follow: (send: Send) => () => void): ReadableStream<Uint8Array> {
    let stream: OpenStream;
    return new ReadableStream<Uint8Array>(
      {
        start: (controller) => {
          stream = { controller };
          this.open.add(stream);
          this.send(stream, encoder.encode(': open\n\n'));
          stream.unfollow = follow((message) => this.send(stream, retellMessage(this.habits, message)));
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

  /** They stay open, and nothing is told on them any more. */
  silenceAll(): void {
    for (const stream of this.open) this.forget(stream);
  }

  closeAll(): void {
    for (const stream of this.open) this.close(stream);
  }

  stop(): void {
    clearInterval(this.comments);
    this.closeAll();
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
    stream.unfollow?.();
  }
}

export const answerStream = (context: Context, stream: ReadableStream<Uint8Array>) =>
  context.body(stream, 200, {
    'content-type': 'text/event-stream; charset=utf-8',
    'cache-control': 'no-store',
  });
