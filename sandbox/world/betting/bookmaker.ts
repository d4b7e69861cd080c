import { randomUUID } from 'node:crypto';
import { Earlier } from '../earlier';
import type { Customer } from '../people/customer';
import type { Customers } from '../people/customers';
import type { Programme } from '../programme';
import type {
  BasketRecord,
  Bet,
  BetOrder,
  BetOrderItem,
  BetPage,
  BetPrice,
  BetQuery,
  BetRefusal,
  Bookmaker,
  Choice,
  Locale,
  SaleRefusal,
} from '../types';
import { Basket } from './basket';
import { BetBook, FIRST_NUMBER, type Past } from './bet-book';
import { CashOut, priceOf } from './cash-out';
import { historyPage } from './history';
import { legOf, offerOf, termsOf } from './offer';
import { combinedOdd, settle } from './payout';
import { type RequestedBet, type RequestedLeg, refusalOf, stakesOf } from './refusals';

const entryIdsOf = ({ outcomes }: BetOrderItem) =>
  outcomes.flatMap((outcome) => ('entryId' in outcome ? outcome.entryId : []));

export class SimulatedBookmaker implements Bookmaker {
  private readonly baskets = new Map<string, Basket>();
  private readonly book: BetBook;
  private readonly cashOut: CashOut;
  private readonly earlier = new Earlier<Bet>();
  private taken = 0;

  constructor(
    private readonly programme: Programme,
    private readonly customers: Customers,
    private readonly now: () => number,
    past?: Past,
    /** Sends the user a message with the result of a bet. */
    private readonly notify: (bet: Bet) => void = () => {},
  ) {
    this.book = new BetBook(past);
    const priceNow = (bet: Bet) => priceOf(bet, programme, this.largestPayout(bet));
    this.cashOut = new CashOut(this.book.running, priceNow, now);
  }

  basket(accountId: string, locale: Locale): BasketRecord {
    const { account } = this.customer(accountId);
    return this.basketOf(accountId).record(account.currencyId, locale, this.now());
  }

  choose(accountId: string, choice: Choice): boolean {
    return this.basketOf(accountId).add(choice);
  }

  drop(accountId: string, entryId?: string): void {
    const basket = this.basketOf(accountId);
    if (entryId === undefined) basket.clear();
    else basket.remove([entryId]);
  }

  bets(accountId: string): readonly Bet[] {
    return this.book.of(accountId);
  }

  history(accountId: string, query: BetQuery, locale: Locale): BetPage {
    const { seenAt } = query;
    const bets = this.book.of(accountId).filter(({ placedAt }) => placedAt <= seenAt);
    const then = bets.map((bet) => this.earlier.at(bet, seenAt));
    return historyPage(then, query, this.programme, locale);
  }

  forget(accountId: string): void {
    this.book.forget(accountId);
  }

  watchPrices(accountId: string, notify: (price: BetPrice) => void): () => void {
    return this.cashOut.watch(accountId, notify);
  }

  /**
   * Updates the cash-out prices of bets on these matches. The old prices were valid until the time `since`, but the
   * server accepts them for ten more seconds.
   */
  price(eventIds: ReadonlySet<number>, since: number): void {
    this.cashOut.update(eventIds, since);
  }

  buyBack(accountId: string, betId: string, price: number): SaleRefusal | undefined {
    const bet = this.book.of(accountId).find(({ id }) => id === betId);
    if (!bet) return 'CLIENT_INVALID_ACCOUNT';
    const refusal = this.cashOut.refusalOf(bet, price);
    if (!refusal) this.end(bet, { status: 'SOLD', amount: price });
    return refusal;
  }

  cancel(bet: Bet): void {
    if (bet.status === 'CURRENT') this.end(bet, { status: 'CANCELED', amount: bet.stake });
  }

  placeBet(accountId: string, { items, saveAny }: BetOrder): BetRefusal | undefined {
    // Ignore items without a stake. For single bets, the app sends all outcomes of the bet slip, each as an item.
    const staked = items.filter(({ stake }) => stake > 0);
    const wanted = staked.length > 0 ? staked : items;
    const basket = this.basketOf(accountId);
    const entryIds = wanted.flatMap(entryIdsOf);
    const differsFromBasket =
      new Set(entryIds).size < entryIds.length || entryIds.some((id) => !basket.offer(id));
    const bets = wanted.map((item) => ({ ...item, legs: this.requestedLegs(basket, item) }));
    const refusal = refusalOf({
      ...this.customer(accountId),
      now: this.now(),
      saveAny,
      bets,
      differsFromBasket,
    });
    if (refusal) return refusal;

    this.customers.move(accountId, { balance: -stakesOf(bets, false), bonus: -stakesOf(bets, true) });
    basket.remove(entryIds);
    for (const bet of bets) this.keep(accountId, bet);
    this.cashOut.update();
    return undefined;
  }

  /** Pays the bets that are decided by the end of this match. */
  settle(eventId: number): void {
    const match = this.programme.match(eventId);
    if (!match?.over) return;
    for (const bet of this.book.running) {
      const legs = bet.legs.filter((leg) => leg.eventId === eventId);
      if (legs.length === 0) continue;
      this.earlier.keep(bet, this.now());
      for (const leg of legs) leg.result = match.resultOf(leg, bet.placedAt);
      const end = settle(bet, this.largestPayout(bet));
      if (end) this.end(bet, end);
    }
  }

  /** Stores a bet on a game, such as the crash game, and takes its stake from the user's balance. */
  open(bet: Pick<Bet, 'id' | 'accountId' | 'vendor' | 'stake' | 'odd'>): Bet {
    this.customers.move(bet.accountId, { balance: -bet.stake });
    return this.write({
      ...bet,
      type: 'ORDINAR',
      systemSize: 0,
      fromBonus: false,
      legs: [],
      omitsOutcomes: true,
    });
  }

  end(bet: Bet, end: Pick<Bet, 'status' | 'amount'> & Partial<Pick<Bet, 'odd'>>): void {
    this.earlier.keep(bet, this.now());
    Object.assign(bet, end);
    this.book.running.delete(bet);
    this.cashOut.announce(bet);
    if (end.amount > 0) {
      const isGivenBack = bet.fromBonus && end.status === 'RETURNED';
      this.customers.move(bet.accountId, { [isGivenBack ? 'bonus' : 'balance']: end.amount });
    }
    // Send messages only about bets on matches. In games such as the crash game, users place so many bets that they
    // would no longer find their other messages.
    if (bet.vendor === 'SPORTSBOOK') this.notify(bet);
  }

  private keep(accountId: string, { type, systemSize, stake, fromBonus, legs: asked }: RequestedBet): void {
    const legs = asked.flatMap(({ offer }) => (offer ? legOf(offer) : []));
    this.write({
      id: randomUUID(),
      accountId,
      vendor: 'SPORTSBOOK',
      type,
      systemSize,
      stake,
      fromBonus,
      odd: type === 'SYSTEM' ? 0 : combinedOdd(legs),
      legs,
    });
  }

  private write(taken: Omit<Bet, 'number' | 'status' | 'amount' | 'placedAt'>): Bet {
    const number = FIRST_NUMBER + this.taken;
    const bet: Bet = { ...taken, number, status: 'CURRENT', amount: 0, placedAt: this.now() };
    this.taken += 1;
    this.book.add(bet);
    return bet;
  }

  private largestPayout({ accountId }: Bet): number {
    return termsOf(this.customer(accountId).account.currencyId).max_payout;
  }

  private requestedLegs(basket: Basket, { outcomes }: BetOrderItem): RequestedLeg[] {
    return outcomes.map((outcome) => {
      const offer =
        'entryId' in outcome ? basket.offer(outcome.entryId) : offerOf(this.programme, outcome.choice);
      const match = 'entryId' in outcome ? offer?.match : this.programme.match(outcome.choice.eventId);
      return { seenOdd: outcome.odd, offer, isOver: match?.over ?? true };
    });
  }

  private customer(accountId: string): Customer {
    const customer = this.customers.find(accountId);
    if (!customer) throw new Error(`There is no account ${accountId}.`);
    return customer;
  }

  private basketOf(accountId: string): Basket {
    const basket = this.baskets.get(accountId) ?? new Basket(this.programme);
    this.baskets.set(accountId, basket);
    return basket;
  }
}
