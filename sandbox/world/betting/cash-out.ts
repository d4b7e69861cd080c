import type { Bet, BetLeg, BetPrice, SaleRefusal } from '../types';
import type { Unnumbered } from './bet-book';
import { isStopped, type Matches, offerOf } from './offer';
import { inWholeHundredths, settle } from './payout';

/** What the house keeps of a bet that it buys back. */
const MARGIN = 0.05;
/** Prices move while the user reads the question, so those of the last seconds still hold. */
const HOLDS_FOR = 10_000;

const isForSale = ({ type, fromBonus, coupon, vendor }: Unnumbered) =>
  type !== 'SYSTEM' && !fromBonus && !coupon && vendor === 'SPORTSBOOK';

/** By how much an outcome has made its bet worth more. Nothing if it is lost, or not on offer now. */
function gainOf(leg: BetLeg, matches: Matches): number | undefined {
  if (leg.result) return { WIN: leg.odd, RETURN: 1, LOST: undefined }[leg.result];
  const offer = offerOf(matches, leg);
  return offer && !isStopped(offer) ? leg.odd / offer.probability.odd : undefined;
}

/** Nothing if the bet can't be sold now. */
export function priceOf(bet: Unnumbered, matches: Matches, largestPayout: number): number | undefined {
  if (bet.status !== 'CURRENT' || !isForSale(bet)) return undefined;
  let value = bet.stake;
  for (const leg of bet.legs) {
    const gain = gainOf(leg, matches);
    if (gain === undefined) return undefined;
    value *= gain;
  }
  // Many outcomes can be worth more than any bet pays.
  const legs = bet.legs.map((leg) => ({ ...leg, result: leg.result ?? ('WIN' as const) }));
  const promised = settle({ ...bet, legs }, largestPayout)?.amount ?? 0;
  return inWholeHundredths(Math.min(value, promised) * (1 - MARGIN)) || undefined;
}

interface Reader {
  accountId: string;
  tell(price: BetPrice): void;
  /** By bet; nothing for those that can't be sold. */
  told: Map<Bet, number | undefined>;
}

/** One that was told, and has changed since. */
interface OldPrice {
  bet: Bet;
  price: number;
  until: number;
}

/** The prices of running bets, as far as somebody follows them. */
export class CashOut {
  private readonly readers = new Set<Reader>();
  private old: OldPrice[] = [];

  constructor(
    private readonly running: ReadonlySet<Bet>,
    private readonly priceNow: (bet: Bet) => number | undefined,
    private readonly now: () => number,
  ) {}

  watch(accountId: string, tell: Reader['tell']): () => void {
    const reader: Reader = { accountId, tell, told: new Map() };
    this.readers.add(reader);
    this.update();
    return () => {
      if (!this.readers.delete(reader)) return;
      for (const [bet, price] of reader.told) this.remember(bet, price, this.now());
    };
  }

  /** Tells what has changed in the bets on these events, or in all. `since` is when that can have begun. */
  update(eventIds?: ReadonlySet<number>, since = this.now()): void {
    if (this.readers.size === 0) return;
    const accountIds = new Set([...this.readers].map(({ accountId }) => accountId));
    const bets = [...this.running].filter(
      (bet) =>
        accountIds.has(bet.accountId) && (!eventIds || bet.legs.some(({ eventId }) => eventIds.has(eventId))),
    );
    for (const bet of bets) this.announce(bet, since);
  }

  /** A running bet has a new price, or none any more. */
  announce(bet: Bet, since = this.now()): void {
    const readers = [...this.readers].filter(({ accountId }) => accountId === bet.accountId);
    if (readers.length === 0) return;
    const price = this.priceNow(bet);
    for (const { told, tell } of readers) {
      const before = told.get(bet);
      if (before === price) continue;
      this.remember(bet, before, since);
      told.set(bet, price);
      tell({
        betId: bet.id,
        accountId: bet.accountId,
        amount: price ?? before ?? 0,
        outdated: price === undefined,
      });
    }
  }

  /** Why a bet can't be sold at this price. */
  refusalOf(bet: Bet, asked: number): SaleRefusal | undefined {
    if (!isForSale(bet)) return 'CASHOUT_NOT_ALLOWED';
    const price = this.priceNow(bet);
    if (price === undefined) return 'CASHOUT_NOT_AVAILABLE';
    const isKnown = (past: OldPrice) => past.bet === bet && past.price === asked && this.holds(past);
    return asked === price || this.old.some(isKnown) ? undefined : 'INCORRECT_CASHOUT_AMOUNT';
  }

  private remember(bet: Bet, price: number | undefined, until: number): void {
    this.old = this.old.filter((past) => this.holds(past));
    if (price !== undefined) this.old.push({ bet, price, until });
  }

  private holds({ until }: OldPrice): boolean {
    return until > this.now() - HOLDS_FOR;
  }
}
