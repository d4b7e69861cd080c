import type { BetPrice } from '../world';
import { encodeMessage, type Send } from './streams';

const GAP = 3_000;

/**
 * Sends cash-out prices to a client, at most one every three seconds for each bet. If a price changes more often, the
 * client only receives the latest one.
 */
export class PriceMessages {
  private readonly known = new Set<string>();
  private readonly pauses = new Map<string, { timer: NodeJS.Timeout; next?: BetPrice }>();

  constructor(private readonly send: Send) {}

  readonly add = (price: BetPrice): void => {
    const { betId, outdated } = price;
    const pause = this.pauses.get(betId);
    if (pause) pause.next = outdated ? undefined : price;
    // If a cash-out price of this bet was sent in the last three seconds, send the new price later. But if the bet
    // can't be cashed out any more, tell the client at once.
    if (pause && !outdated) return;
    this.send(encodeMessage({ cashoutUpdate: price }));
    if (!pause && this.known.has(betId)) {
      this.pauses.set(betId, { timer: setTimeout(() => this.goOn(betId), GAP) });
    }
    this.known.add(betId);
  };

  stop(): void {
    for (const { timer } of this.pauses.values()) clearTimeout(timer);
    this.pauses.clear();
  }

  private goOn(betId: string): void {
    const next = this.pauses.get(betId)?.next;
    this.pauses.delete(betId);
    if (next) this.add(next);
  }
}
