export type Kind = 'bet' | 'quick bet' | 'sale' | 'withdrawal';

/** The order's request that an entry is about. `sum` is in units of the currency. */
interface Sent {
  kind: Kind;
  sum: number;
  request: number;
}

export type Entry = { at: number } & (
  | { what: 'pressed'; kind: Kind; sum: number }
  | ({ what: 'left' } & Sent)
  /** What the server made of it. */
  | ({ what: 'done' | 'refused'; how: string } & Sent)
  /** The money is back: a withdrawal has failed, or a bet was cancelled. */
  | ({ what: 'undone' } & Sent)
  /** What the app was answered: a status, or 0 for a connection that broke. */
  | ({ what: 'heard'; status: number } & Sent)
  | { what: 'told'; text: string; tab?: number }
  /** An earlier message was removed before its time. */
  | { what: 'taken back'; text: string }
  /** What else happened. */
  | { what: 'event'; text: string }
);

export const DEVICE_IS_FULL = 'the device is full';

export type News = Entry extends infer One ? (One extends Entry ? Omit<One, 'at'> : never) : never;

const describe = (entry: Entry) => {
  const where = 'tab' in entry && entry.tab ? ` in tab ${entry.tab}` : '';
  if ('text' in entry) return entry.what === 'event' ? entry.text : `${entry.what}${where}: "${entry.text}"`;
  const order = `${entry.kind} ${entry.sum}`;
  if (entry.what === 'pressed') return `PRESSED ${order}`;
  const request = `request ${entry.request}, ${order}`;
  if (entry.what === 'heard') return `app hears ${entry.status || 'that the connection broke'} (${request})`;
  if (entry.what === 'left') return `app sends ${request}`;
  if (entry.what === 'undone') return `server: UNDONE by now, in all lists (${request})`;
  return `server: ${entry.what.toUpperCase()} ${entry.how} (${request})`;
};

/** What happened, in order. */
export class Log {
  readonly entries: Entry[] = [];

  constructor(private readonly now: () => number) {}

  add(news: News) {
    this.entries.push({ ...news, at: this.now() } as Entry);
  }

  print() {
    const [first] = this.entries;
    const tell = (entry: Entry) => {
      const seconds = (entry.at - (first?.at ?? 0)) / 1000;
      return `${seconds.toFixed(1).padStart(7)} s  ${describe(entry)}`;
    };
    return this.entries.map(tell).join('\n');
  }
}
