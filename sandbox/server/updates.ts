import { createHash, randomBytes } from 'node:crypto';
import type { Locale, World, WorldChange } from '../world';
import { describeChange, trackOddsChanges } from './change-messages';
import { ApiError } from './errors';
import { encodeMessage, type Send, type Streams } from './streams';

const JOURNAL_LENGTH = 20_000;

interface Subscription {
  locale: Locale;
  topOnly: boolean;
  /** If set, the client only receives the odds of this match. */
  eventId?: number;
  /**
   * Identifies the last live update that the client has received, so that the server can send the missed ones. If
   * undefined, the client only receives new updates.
   */
  cursor?: string;
  /**
   * If a client has missed too many updates, the server sends a message that makes it load the matches again. This
   * field contains the ids of such messages that the client has already received.
   */
  reloadIdsToSkip: string[];
}

interface Listener extends Subscription {
  send: Send;
  describeChangedOdds?: () => object | undefined;
}

interface Entry {
  change: WorldChange;
  messages: Map<Locale, Uint8Array | undefined>;
}

/**
 * Sends all changes of the simulated matches to the connected clients. Stores the latest changes for clients that
 * reconnect.
 */
export class Updates {
  private run = randomBytes(4).toString('hex');
  private readonly refusedRuns = new Set<string>();
  private readonly journal: Entry[] = [];
  private readonly listeners = new Set<Listener>();
  private readonly unsubscribe: () => void;
  private position = 0;

  constructor(
    private readonly world: World,
    private readonly streams: Streams,
  ) {
    this.unsubscribe = world.subscribe((change) => this.record(change));
  }

  get cursor(): string {
    return this.cursorAt(this.position);
  }

  /**
   * Rejects all cursors that clients have received so far. With a cursor, a client that reconnects receives the changes
   * that it has missed.
   */
  refuseCursors(): void {
    this.refusedRuns.add(this.run);
    this.run = randomBytes(4).toString('hex');
  }

  open(subscription: Subscription): ReadableStream<Uint8Array> {
    if (this.refusedRuns.has(subscription.cursor?.split('+')[0] ?? '')) {
      throw new ApiError(410, 'CURSOR_EXPIRED', 'This position is gone');
    }
    return this.streams.start((send) => {
      const { eventId } = subscription;
      const describeChangedOdds = eventId === undefined ? undefined : trackOddsChanges(this.world, eventId);
      // The first call of `describeChangedOdds` returns all odds, and each later call only the changes. A newly
      // connected client (without `cursor`) only needs the changes, so skip the first result.
      if (subscription.cursor === undefined) describeChangedOdds?.();
      const listener = { ...subscription, send, describeChangedOdds };
      this.listeners.add(listener);
      this.catchUp(listener);
      return () => this.listeners.delete(listener);
    });
  }

  stop(): void {
    this.unsubscribe();
  }

  /**
   * Returns the id of a live update. When a client reconnects, it sends the id of the last received update as a URL
   * parameter, to get all later ones. The id contains a plus sign, so that tests notice if a client doesn't encode the
   * parameter.
   */
  private cursorAt(position: number): string {
    return `${this.run}+${position}`;
  }

  private record(change: WorldChange): void {
    this.position += 1;
    this.journal.push({ change, messages: new Map() });
    if (this.journal.length > JOURNAL_LENGTH) this.journal.shift();
    for (const listener of this.listeners) this.sendChange(listener, this.position);
  }

  private catchUp(listener: Listener): void {
    const { cursor, reloadIdsToSkip } = listener;
    if (cursor === undefined) return;

    const known = Number(cursor.split('+')[1]);
    const oldest = this.position - this.journal.length;
    if (cursor === this.cursorAt(known) && known >= oldest && known <= this.position) {
      for (let position = known + 1; position <= this.position; position++)
        this.sendChange(listener, position);
      return;
    }
    const id = createHash('sha1').update(cursor).digest('hex').slice(0, 12);
    if (reloadIdsToSkip.includes(id)) return;
    listener.send(encodeMessage({ cursor: this.cursor, reload_info: { id } }));
  }

  private sendChange(listener: Listener, position: number): void {
    const entry = this.journal[position - 1 - (this.position - this.journal.length)];
    if (!entry) return;
    const message = listener.describeChangedOdds
      ? this.writeOdds(listener, listener.describeChangedOdds, entry.change, position)
      : this.writeChange(listener, entry, position);
    if (message) listener.send(message);
  }

  private writeOdds(
    { eventId }: Listener,
    describeChangedOdds: () => object | undefined,
    change: WorldChange,
    position: number,
  ): Uint8Array | undefined {
    if (change.kind !== 'probabilities' || change.eventId !== eventId) return undefined;
    const odds = describeChangedOdds();
    return odds && encodeMessage({ cursor: this.cursorAt(position), ...odds });
  }

  /**
   * Returns the message that tells clients about a change of a match, such as new odds. If the odds have changed again
   * since, the message contains the latest ones.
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
}
