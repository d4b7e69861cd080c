import type { Bet, BetLeg, BetPrice, SaleRefusal } from '../types';
import type { NewBet } from './bet-book';
import { isStopped, type Matches, offerOf } from './offer';
import { inWholeHundredths, settle } from './payout';

/** The share of a bet's value that the bookmaker keeps at a cash-out. */
const MARGIN = 0.05;
/** An old cash-out price is still accepted this long, because prices change while the user confirms. */
const OLD_PRICE_ACCEPTED_MS = 10_000;

const isForSale = ({ type, fromBonus, coupon, vendor }: NewBet) =>
  type !== 'SYSTEM' && !fromBonus && !coupon && vendor === 'SPORTSBOOK';

/**
 * Returns the factor by which an outcome has changed the value of its bet, or undefined if the outcome is lost or
 * suspended.
 */
function gainOf(leg: BetLeg, matches: Matches): number | undefined {
  if (leg.result) return { WIN: leg.odd, RETURN: 1, LOST: undefined }[leg.result];
  const offer = offerOf(matches, leg);
  return offer && !isStopped(offer) ? leg.odd / offer.probability.odd : undefined;
}

/** Returns the current cash-out price of a bet, or undefined if the bet can't be cashed out. */
export function priceOf(bet: NewBet, matches: Matches, largestPayout: number): number | undefined {
  if (bet.status !== 'CURRENT' || !isForSale(bet)) return undefined;
  let value = bet.stake;
  for (const leg of bet.legs) {
    const gain = gainOf(leg, matches);
    if (gain === undefined) return undefined;
    value *= gain;
  }
  // Count all undecided outcomes as won, because the cash-out price must stay below the most that the bet can pay.
  const legs = bet.legs.map((leg) => ({ ...leg, result: leg.result ?? ('WIN' as const) }));
  const promised = settle({ ...bet, legs }, largestPayout)?.amount ?? 0;
  return inWholeHundredths(Math.min(value, promised) * (1 - MARGIN)) || undefined;
}

interface Reader {
  accountId: string;
  notify(price: BetPrice): void;
  /**
   * The last cash-out price that the user's app has received for each bet. Undefined if the bet can't be cashed out.
   */
  sentPrices: Map<Bet, number | undefined>;
}

/**
 * An earlier cash-out price of a bet. The server accepts it for a short time, because the user may not have seen the
 * new one.
 */
interface OldPrice {
  bet: Bet;
  price: number;
  until: number;
}

/** Computes the cash-out prices of running bets, and sends them to users who have subscribed to them. */
export class CashOut {
  private readonly readers = new Set<Reader>();
  private old: OldPrice[] = [];

  constructor(
    private readonly running: ReadonlySet<Bet>,
    private readonly priceNow: (bet: Bet) => number | undefined,
    private readonly now: () => number,
  ) {}

  watch(accountId: string, notify: Reader['notify']): () => void {
    const reader: Reader = { accountId, notify, sentPrices: new Map() };
    this.readers.add(reader);
    this.update();
    return () => {
      if (!this.readers.delete(reader)) return;
      for (const [bet, price] of reader.sentPrices) this.remember(bet, price, this.now());
    };
  }

  /**
   * Sends the changed cash-out prices of bets on these matches, or of all bets. The old prices were valid until the
   * time `since`, but the server accepts them for ten more seconds.
   */
  update(eventIds?: ReadonlySet<number>, since = this.now()): void {
    if (this.readers.size === 0) return;
    const accountIds = new Set([...this.readers].map(({ accountId }) => accountId));
    const bets = [...this.running].filter(
      (bet) =>
        accountIds.has(bet.accountId) && (!eventIds || bet.legs.some(({ eventId }) => eventIds.has(eventId))),
    );
    for (const bet of bets) this.announce(bet, since);
  }

  /** Tells the user's app the new cash-out price of a bet, or that the bet can't be cashed out any more. */
  announce(bet: Bet, since = this.now()): void {
    const readers = [...this.readers].filter(({ accountId }) => accountId === bet.accountId);
    if (readers.length === 0) return;
    const price = this.priceNow(bet);
    for (const { sentPrices, notify } of readers) {
      const before = sentPrices.get(bet);
      if (before === price) continue;
      this.remember(bet, before, since);
      sentPrices.set(bet, price);
      notify({
        betId: bet.id,
        accountId: bet.accountId,
        amount: price ?? before ?? 0,
        outdated: price === undefined,
      });
    }
  }

  /** Returns why a bet can't be cashed out at this price, or undefined if it can. */
  refusalOf(bet: Bet, amount: number): SaleRefusal | undefined {
    if (!isForSale(bet)) return 'CASHOUT_NOT_ALLOWED';
    const price = this.priceNow(bet);
    if (price === undefined) return 'CASHOUT_NOT_AVAILABLE';
    const isKnown = (past: OldPrice) => past.bet === bet && past.price === amount && this.holds(past);
    return amount === price || this.old.some(isKnown) ? undefined : 'INCORRECT_CASHOUT_AMOUNT';
  }

  private remember(bet: Bet, price: number | undefined, until: number): void {
    this.old = this.old.filter((past) => this.holds(past));
    if (price !== undefined) this.old.push({ bet, price, until });
  }

  private holds({ until }: OldPrice): boolean {
    return until > this.now() - OLD_PRICE_ACCEPTED_MS;
  }
}
