import type { Sandbox } from '../../sandbox';
import type { Dice } from './dice';
import { chooseJourney, type Journey } from './faults';
import type { Kind, Log } from './log';

interface Due {
  at: number;
  happen: () => void;
}

/** Timers that a restart of the app doesn't end: what is on its way goes on. */
export class Timers {
  private readonly due = new Set<Due>();

  after(seconds: number, happen: () => void) {
    const due = { at: Date.now() + seconds * 1000, happen };
    this.due.add(due);
    this.arm(due);
  }

  /** Once the app has started anew, and all that ran by its clock is gone. */
  armAgain() {
    for (const due of this.due) this.arm(due);
  }

  private arm(due: Due) {
    const happen = () => {
      if (this.due.delete(due)) due.happen();
    };
    setTimeout(happen, Math.max(0, due.at - Date.now()));
  }
}

const KINDS: Record<string, Kind> = {
  '/api/bets': 'bet',
  '/api/bets/sale': 'sale',
  '/api/withdrawals': 'withdrawal',
};

interface OrderBody {
  items?: { bet: number }[];
  betCreationMethod?: string;
  cashoutAmount?: number;
  amount?: number;
}

/** What is ordered, if money is. */
const readOrder = async (request: Request): Promise<{ kind: Kind; sum: number } | undefined> => {
  const kind = KINDS[new URL(request.url).pathname];
  if (request.method !== 'POST' || !kind) return undefined;
  const { items, betCreationMethod, cashoutAmount, amount }: OrderBody = await request.clone().json();
  const stakes = items?.map(({ bet }) => bet);
  const sum = stakes?.reduce((all, stake) => all + stake, 0) ?? cashoutAmount ?? amount ?? 0;
  return { kind: betCreationMethod === 'QUICK_BET' ? 'quick bet' : kind, sum: sum / 100 };
};

type Order = { kind: Kind; sum: number; request: number };

/** In seconds. So long a list that was read before may still tell otherwise. */
const NEWS_TAKES = 10;

/** What one run of the app waits for. */
interface Run {
  waiting: Set<() => void>;
  listeners: Set<(isOnline: boolean) => void>;
}

const noConnection = () => new TypeError('Network request failed');

/** Between the app and the server. Loses, delays and repeats orders. */
export class Connection {
  isOnline = true;
  /** Seconds by which the server's `Date` is ahead of the clock that stamps bets. */
  dateAhead = 0;
  /** One read in so many takes seconds. */
  slowReads = 10;
  /** By the end of a path, how many seconds its reads take. */
  readonly slowPaths: Record<string, number> = {};
  /** The ways of the next orders, where a test doesn't leave them to chance. */
  readonly ways: Journey[] = [];
  private requests = 0;
  private readonly runs = new Set<Run>();

  constructor(
    private readonly sandbox: Sandbox,
    private readonly dice: Dice,
    private readonly timers: Timers,
    private readonly log: Log,
    private readonly accountId: string,
  ) {}

  /** For a run of the app. After its end whatever it still waits for never comes. */
  open() {
    const run: Run = { waiting: new Set(), listeners: new Set() };
    this.runs.add(run);
    return {
      ask: (request: Request) => this.ask(request, run),
      /** What the device tells of its connection. */
      device: {
        readIsConnected: async () => this.isOnline,
        watchConnection: (listener: (isOnline: boolean) => void) => void run.listeners.add(listener),
      },
      close: () => {
        this.runs.delete(run);
        run.waiting.clear();
      },
    };
  }

  setOnline(isOnline: boolean) {
    if (this.isOnline === isOnline) return;
    this.isOnline = isOnline;
    this.log.add({ what: 'event', text: isOnline ? 'online again' : 'offline' });
    if (!isOnline) {
      this.sandbox.faults.dropStreams();
      for (const { waiting } of this.runs) for (const breakOff of [...waiting]) breakOff();
    }
    for (const { listeners } of this.runs) for (const listener of listeners) listener(isOnline);
  }

  private async ask(request: Request, run: Run) {
    const order = await readOrder(request);
    if (order && this.isOnline) return this.carry(request, run, { ...order, request: ++this.requests });
    const { between, isOneIn } = this.dice;
    const { pathname } = new URL(request.url);
    const slow = Object.keys(this.slowPaths).find(
      (end) => request.method === 'GET' && pathname.endsWith(end),
    );
    const usual = pathname.includes('updates') ? 0 : between(0.02, isOneIn(this.slowReads) ? 6 : 0.3);
    const wait = slow ? this.slowPaths[slow] : usual;
    return this.answer(run, wait, () => this.reach(request));
  }

  private carry(request: Request, run: Run, order: Order) {
    const journey = this.ways.shift() ?? chooseJourney(this.dice);
    this.log.add({ what: 'left', ...order });
    this.log.add({ what: 'event', text: `(its way: ${describe(journey)})` });
    const { arrives, copyArrives, undone, heard, as, body = '' } = journey;
    let answer: Promise<Response> | undefined;
    const arrive = () => {
      answer = this.serve(request.clone(), order, undone);
    };
    const isFinal = order.kind === 'sale' && undone !== undefined;
    if (arrives !== undefined && !isFinal) this.timers.after(arrives, arrive);
    if (copyArrives !== undefined) {
      this.timers.after(copyArrives, () => {
        // Only what comes from the slip is used up: the server would take any other bet twice.
        if (order.kind === 'quick bet') answer = Promise.resolve(this.refuse(order));
        else arrive();
      });
    }
    return this.answer(
      run,
      heard,
      async () => {
        if (as === 0) throw noConnection();
        return as
          ? new Response(body, { status: as, headers: this.headers() })
          : (answer as Promise<Response>);
      },
      (status) => this.log.add({ what: 'heard', status, ...order }),
    );
  }

  private refuse(order: Order) {
    this.log.add({ what: 'refused', how: 'a copy', ...order });
    const errors = [{ code: 'BET_SUSPENDED', title: '', detail: '', reasons: [] }];
    return Response.json({ errors }, { status: 400, headers: this.headers() });
  }

  private async serve(request: Request, order: Order, undone?: number) {
    const answer = await this.reach(request);
    const { status } = answer;
    const code = answer.ok ? '' : ((await answer.clone().json()).errors?.[0]?.code ?? '');
    this.log.add({ what: answer.ok ? 'done' : 'refused', how: `${status} ${code}`.trim(), ...order });
    if (answer.ok && undone !== undefined) this.undo(order, undone);
    return answer;
  }

  /** The order is the last one that was done. */
  private undo(order: Order, wait: number) {
    const { bookmaker, cashier } = this.sandbox.world;
    const [bet] = bookmaker.bets(this.accountId);
    const [withdrawal] = cashier.withdrawals(this.accountId);
    const giveBack = () => {
      if (order.kind === 'withdrawal') withdrawal && cashier.fail(withdrawal);
      else if (bet) bookmaker.cancel(bet);
    };
    const tell = () => this.log.add({ what: 'undone', ...order });
    if (wait === 0) {
      giveBack();
      tell();
    } else {
      this.timers.after(wait, giveBack);
      this.timers.after(wait + NEWS_TAKES, tell);
    }
  }

  private headers = () => ({ date: new Date(Date.now() + this.dateAhead * 1000).toUTCString() });

  private async reach(request: Request) {
    // The world's own clock moves once a second.
    this.sandbox.clock.advance(0);
    const answer = await this.sandbox.ask(request);
    const headers = new Headers(answer.headers);
    if (headers.has('date')) headers.set('date', this.headers().date);
    return new Response(answer.body, { status: answer.status, headers });
  }

  private answer({ waiting }: Run, wait = 0, get: () => Promise<Response>, tell?: (status: number) => void) {
    return new Promise<Response>((resolve, reject) => {
      const end = () => waiting.delete(breakOff);
      const breakOff = () => {
        if (!end()) return;
        tell?.(0);
        reject(noConnection());
      };
      waiting.add(breakOff);
      const come = async () => {
        if (!waiting.has(breakOff)) return;
        if (!this.isOnline) return breakOff();
        try {
          const answer = await get();
          if (!end()) return;
          tell?.(answer.status);
          resolve(answer);
        } catch {
          breakOff();
        }
      };
      if (wait === 0) void come();
      else this.timers.after(wait, () => void come());
    });
  }
}

const describe = ({ name, arrives, copyArrives, heard, as }: Journey) => {
  const tell = (word: string, time?: number) => (time === undefined ? [] : [`${word} ${time.toFixed(1)}`]);
  const times = [tell('arrives', arrives), tell('copy', copyArrives), tell('answer', heard)].flat();
  return `${name}: ${times.join(', ')}${as ? `, as ${as}` : ''}`;
};
