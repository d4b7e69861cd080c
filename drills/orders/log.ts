export type Kind = 'bet' | 'quick bet' | 'cash-out' | 'withdrawal';

/**
 * A bet, cash-out or withdrawal that the app has sent. `sum` is in the user's currency, for example in euros, not in
 * cents. `request` is the number of the request that contained it, starting at 1.
 */
export interface SentOrder {
  kind: Kind;
  sum: number;
  request: number;
}

export type Entry = { at: number } & (
  | { what: 'pressed'; kind: Kind; sum: number }
  | ({ what: 'sent' } & SentOrder)
  /** The server has carried out or refused the bet, cash-out or withdrawal. */
  | ({ what: 'made' | 'refused'; how: string } & SentOrder)
  /** The server has given the money back, because a withdrawal has failed or a bet was cancelled. */
  | ({ what: 'reverted' } & SentOrder)
  /**
   * The app has received the response to its bet, cash-out or withdrawal. If the connection was lost instead, `status`
   * is 0.
   */
  | ({ what: 'response'; status: number } & SentOrder)
  /** The app has shown a message to the user. */
  | { what: 'message'; text: string; tab?: number }
  | { what: 'removed message'; text: string }
  /** An event that is only described by a text, for example a restart of the app. */
  | { what: 'event'; text: string }
);

export const DEVICE_IS_FULL = 'the device is full';

export type NewEntry = Entry extends infer One ? (One extends Entry ? Omit<One, 'at'> : never) : never;

const describe = (entry: Entry) => {
  const where = 'tab' in entry && entry.tab ? ` in tab ${entry.tab}` : '';
  if ('text' in entry) return entry.what === 'event' ? entry.text : `${entry.what}${where}: "${entry.text}"`;
  const order = `${entry.kind} ${entry.sum}`;
  if (entry.what === 'pressed') return `PRESSED ${order}`;
  const request = `request ${entry.request}, ${order}`;
  if (entry.what === 'response') {
    return `app receives ${entry.status || 'no response, because the connection was lost'} (${request})`;
  }
  if (entry.what === 'sent') return `app sends ${request}`;
  if (entry.what === 'reverted') return `server: REVERTED by now, in all lists (${request})`;
  return `server: ${entry.what.toUpperCase()} ${entry.how} (${request})`;
};

/** Records what the user, the app and the server did, in chronological order. */
export class Log {
  readonly entries: Entry[] = [];

  constructor(private readonly now: () => number) {}

  add(entry: NewEntry) {
    this.entries.push({ ...entry, at: this.now() } as Entry);
  }

  print() {
    const [first] = this.entries;
    const toLine = (entry: Entry) => {
      const seconds = (entry.at - (first?.at ?? 0)) / 1000;
      return `${seconds.toFixed(1).padStart(7)} s  ${describe(entry)}`;
    };
    return this.entries.map(toLine).join('\n');
  }
}
