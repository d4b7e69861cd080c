import { createHash, randomBytes } from 'node:crypto';
import type { Locale, World, WorldChange } from '../world';
import { describeChange, oddsTeller } from './change-messages';

const JOURNAL_LENGTH = 20_000;
const COMMENT_INTERVAL = 15_000;
/** A reader that falls this far behind is let go; it returns with its cursor. */
const UNREAD_LIMIT = 16 * 1024 * 1024;

const encoder = new TextEncoder();
const encodeMessage = (message: object) => encoder.encode(`data: ${JSON.stringify(message)}\n\n`);

interface Subscription {
  locale: Locale;
  topOnly: boolean;
  /** All odds of this event, and nothing else. */
  eventId?: number;
  /** The last position the reader knows; nothing starts now. */
  cursor?: string;
  /** Reloads that the reader has already made. */
  reloadIdsToSkip: string[];
}

interface Listener extends Subscription {
  stream: ReadableStreamDefaultController<Uint8Array>;
  tellOdds?: () => object | undefined;
}

interface Entry {
  change: WorldChange;
  messages: Map<Locale, Uint8Array | undefined>;
}

/** The changes of the world as a journal that any number of streams read from. */
export class Updates {
  private readonly run = randomBytes(4).toString('hex');
  private readonly journal: Entry[] = [];
  private readonly listeners = new Set<Listener>();
  private readonly unsubscribe: () => void;
  private readonly comments: NodeJS.Timeout;
  private position = 0;

  constructor(private readonly world: World) {
    this.unsubscribe = world.subscribe((change) => this.record(change));
    this.comments = setInterval(() => this.sendText(': still here\n\n'), COMMENT_INTERVAL);
  }

  get cursor(): string {
    return this.cursorAt(this.position);
  }

  open(subscription: Subscription): ReadableStream<Uint8Array> {
    let listener: Listener;
    return new ReadableStream<Uint8Array>(
      {
        start: (stream) => {
          const { eventId } = subscription;
          const tellOdds = eventId === undefined ? undefined : oddsTeller(this.world, eventId);
          // Who starts now knows the odds of now.
          if (subscription.cursor === undefined) tellOdds?.();
          listener = { ...subscription, stream, tellOdds };
          this.listeners.add(listener);
          this.send(listener, encoder.encode(': open\n\n'));
          this.catchUp(listener);
        },
        cancel: () => {
          this.listeners.delete(listener);
        },
      },
      new ByteLengthQueuingStrategy({ highWaterMark: UNREAD_LIMIT }),
    );
  }

  sendText(text: string): void {
    const bytes = encoder.encode(text);
    for (const listener of this.listeners) this.send(listener, bytes);
  }

  closeStreams(): void {
    for (const { stream } of this.listeners) stream.close();
    this.listeners.clear();
  }

  stop(): void {
    this.unsubscribe();
    clearInterval(this.comments);
    this.closeStreams();
  }

  /** A plus sign changes on its way when a client forgets to encode it, as it would with the real server. */
  private cursorAt(position: number): string {
    return `${this.run}+${position}`;
  }

  private record(change: WorldChange): void {
    this.position += 1;
    this.journal.push({ change, messages: new Map() });
    if (this.journal.length > JOURNAL_LENGTH) this.journal.shift();
    for (const listener of this.listeners) this.tell(listener, this.position);
  }

  private catchUp(listener: Listener): void {
    const { cursor, reloadIdsToSkip } = listener;
    if (cursor === undefined) return;

    const known = Number(cursor.split('+')[1]);
    const oldest = this.position - this.journal.length;
    if (cursor === this.cursorAt(known) && known >= oldest && known <= this.position) {
      for (let position = known + 1; position <= this.position; position++) this.tell(listener, position);
      return;
    }
    const id = createHash('sha1').update(cursor).digest('hex').slice(0, 12);
    if (reloadIdsToSkip.includes(id)) return;
    this.send(listener, encodeMessage({ cursor: this.cursor, reload_info: { id } }));
  }

  private tell(listener: Listener, position: number): void {
    const entry = this.journal[position - 1 - (this.position - this.journal.length)];
    if (!entry) return;
    const message = listener.tellOdds
      ? this.writeOdds(listener, listener.tellOdds, entry.change, position)
      : this.writeChange(listener, entry, position);
    if (message) this.send(listener, message);
  }

  private writeOdds(
    { eventId }: Listener,
    tellOdds: () => object | undefined,
    change: WorldChange,
    position: number,
  ): Uint8Array | undefined {
    if (change.kind !== 'probabilities' || change.eventId !== eventId) return undefined;
    const odds = tellOdds();
    return odds && encodeMessage({ cursor: this.cursorAt(position), ...odds });
  }

  /**
   * A message is written once a language, when first needed. It is whole, so a state newer than the change
   * does no harm.
   */
  private writeChange(
    { locale, topOnly }: Listener,
    { change, messages }: Entry,
    position: number,
  ): Uint8Array | undefined {
    if (topOnly && !this.world.isTop(change.eventId)) return undefined;
    if (!messages.has(locale)) {
      const [event] = this.world.events({ ids: [change.eventId] }, locale);
      const content = event && describeChange(change, event, this.world);
      messages.set(locale, content && encodeMessage({ cursor: this.cursorAt(position), ...content }));
    }
    return messages.get(locale);
  }

  private send(listener: Listener, bytes: Uint8Array): void {
    if (!this.listeners.has(listener)) return;
    listener.stream.enqueue(bytes);
    if ((listener.stream.desiredSize ?? 0) > 0) return;
    this.listeners.delete(listener);
    listener.stream.close();
  }
}
