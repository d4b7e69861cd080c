import { termsOf } from '../betting/offer';
import { inWholeHundredths } from '../betting/payout';
import type { Customers } from '../people/customers';
import { chance } from '../random';
import type { Bet, GameOrder, GameRefusal, Games, GameVendor, Round } from '../types';
import { flightTime, lastOdds, numberDrawn, oddsInFlight, oddsOfChoice, reachOf } from './rules';

/**
 * The seed for the random numbers of games, so that they differ from those of matches. With this value, the first
 * rounds of the crash game last long enough for the player to cash out and win.
 */
const RANDOM_KEY = 89;

interface Played {
  bet: Bet;
  /** The highest odds that a bet can win in this round. A round of the crash game ends at these odds. */
  reach: number;
  number?: number;
}

/** Stores and pays the bets that users place in games, such as the crash game. */
interface Books {
  open(bet: Pick<Bet, 'id' | 'accountId' | 'vendor' | 'stake' | 'odd'>): Bet;
  end(bet: Bet, end: Pick<Bet, 'status' | 'amount' | 'odd'>): void;
}

export class SimulatedGames implements Games {
  private readonly rounds = new Map<string, Played>();
  private readonly flights = new Set<Played>();
  private next: number | undefined;

  constructor(
    private readonly seed: number,
    private readonly customers: Customers,
    private readonly books: Books,
    private readonly now: () => number,
  ) {}

  play(accountId: string, { id, vendor, stake, choice }: GameOrder): Round | GameRefusal {
    const known = this.round(accountId, id);
    if (known) return known;
    const refusal = this.refusalOf(accountId, stake);
    if (refusal) return refusal;

    const reach = this.next ?? reachOf(chance(this.seed, RANDOM_KEY, this.rounds.size));
    this.next = undefined;
    const odd = choice ? oddsOfChoice(choice) : 0;
    const played: Played = { bet: this.books.open({ id, accountId, vendor, stake, odd }), reach };
    this.rounds.set(keyOf(accountId, id), played);
    if (choice) {
      played.number = numberDrawn(reach);
      this.end(played, played.number <= choice ? odd : undefined);
    } else {
      this.flights.add(played);
      this.advance();
    }
    return this.describe(played);
  }

  round(accountId: string, id: string): Round | undefined {
    const played = this.rounds.get(keyOf(accountId, id));
    return played && this.describe(played);
  }

  flight(accountId: string, vendor: GameVendor): Round | undefined {
    const own = [...this.flights].filter(({ bet }) => bet.accountId === accountId && bet.vendor === vendor);
    const latest = own.at(-1);
    return latest && this.describe(latest);
  }

  take(accountId: string, id: string): Round | undefined {
    this.advance();
    const played = this.rounds.get(keyOf(accountId, id));
    if (played && this.flights.has(played)) this.end(played, this.oddsNow(played));
    return played && this.describe(played);
  }

  setNext(odds: number): void {
    this.next = odds;
  }

  /** Ends all rounds of the crash game that the player has lost by now. */
  advance(): void {
    for (const flight of this.flights) {
      if (flight.bet.placedAt + flightTime(flight.reach) <= this.now()) this.end(flight);
    }
  }

  private end(played: Played, wonAt?: number): void {
    const { bet } = played;
    this.flights.delete(played);
    const { max_payout: most } = termsOf(this.customerOf(bet.accountId).account.currencyId);
    const amount = wonAt ? Math.min(inWholeHundredths(bet.stake * wonAt), most) : 0;
    this.books.end(bet, { status: wonAt ? 'WON' : 'LOST', amount, odd: wonAt ?? bet.odd });
  }

  private oddsNow({ bet }: Played): number {
    return oddsInFlight(this.now() - bet.placedAt);
  }

  private describe(played: Played): Round {
    const { bet, number, reach } = played;
    const odds = bet.status === 'CURRENT' ? this.oddsNow(played) : bet.odd || lastOdds(reach);
    return { bet, odds, number };
  }

  private refusalOf(accountId: string, stake: number): GameRefusal | undefined {
    const { user, account } = this.customerOf(accountId);
    if (user.banned) return 'CLIENT_BETS_BLOCK';
    if (stake < termsOf(account.currencyId).min_bet) return 'BETS_AMOUNT_LESS_THAN_ALLOWED';
    return stake > account.balance ? 'BETS_INSUFFICIENT_BALANCE' : undefined;
  }

  private customerOf(accountId: string) {
    const customer = this.customers.find(accountId);
    if (!customer) throw new Error(`There is no account ${accountId}.`);
    return customer;
  }
}

/**
 * Returns a key for a bet. The key contains the account, because game pages choose the ids of bets, and two pages may
 * choose the same id.
 */
const keyOf = (accountId: string, id: string) => `${accountId} ${id}`;
