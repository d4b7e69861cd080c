import { randomUUID } from 'node:crypto';
import type { Customer } from '../people/customer';
import type { Customers } from '../people/customers';
import type { Programme } from '../programme';
import { outcomeCategoryId } from '../reference/markets';
import type {
  BasketRecord,
  Bet,
  BetLeg,
  BetOrder,
  BetOrderItem,
  BetRefusal,
  Bookmaker,
  Choice,
  Locale,
} from '../types';
import { Basket } from './basket';
import { offerOf, termsOf } from './offer';
import { combinedOdd, settle } from './payout';
import { type AskedBet, type AskedLeg, refusalOf, stakesOf } from './refusals';

const FIRST_NUMBER = 100_000_001;

const entryIdsOf = ({ outcomes }: BetOrderItem) =>
  outcomes.flatMap((outcome) => ('entryId' in outcome ? outcome.entryId : []));

export class SimulatedBookmaker implements Bookmaker {
  private readonly baskets = new Map<string, Basket>();
  private readonly placed: Bet[] = [];
  private readonly running = new Set<Bet>();

  constructor(
    private readonly programme: Programme,
    private readonly customers: Customers,
    private readonly now: () => number,
  ) {}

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
    return this.placed.filter((bet) => bet.accountId === accountId).reverse();
  }

  place(accountId: string, { items, saveAny }: BetOrder): BetRefusal | undefined {
    // Single bets come with all that is in the basket, staked or not.
    const staked = items.filter(({ stake }) => stake > 0);
    const wanted = staked.length > 0 ? staked : items;
    const basket = this.basketOf(accountId);
    const entryIds = wanted.flatMap(entryIdsOf);
    const isUnequal = new Set(entryIds).size < entryIds.length || entryIds.some((id) => !basket.offer(id));
    const bets = wanted.map((item) => ({ ...item, legs: this.askedLegs(basket, item) }));
    const refusal = refusalOf({ ...this.customer(accountId), now: this.now(), saveAny, bets, isUnequal });
    if (refusal) return refusal;

    this.customers.move(accountId, { balance: -stakesOf(bets, false), bonus: -stakesOf(bets, true) });
    basket.remove(entryIds);
    for (const bet of bets) this.keep(accountId, bet);
    return undefined;
  }

  /** Pays the bets that a match has decided. */
  settle(eventId: number): void {
    const match = this.programme.match(eventId);
    if (!match?.over) return;
    for (const bet of this.running) {
      const legs = bet.legs.filter((leg) => leg.eventId === eventId);
      if (legs.length === 0) continue;
      for (const leg of legs) leg.result = match.resultOf(leg, bet.placedAt);
      const { account } = this.customer(bet.accountId);
      const end = settle(bet, termsOf(account.currencyId).max_payout);
      if (!end) continue;
      Object.assign(bet, end);
      this.running.delete(bet);
      if (end.amount === 0) continue;
      const isGivenBack = bet.fromBonus && end.status === 'RETURNED';
      this.customers.move(bet.accountId, { [isGivenBack ? 'bonus' : 'balance']: end.amount });
    }
  }

  private keep(accountId: string, { type, systemSize, stake, fromBonus, legs: asked }: AskedBet): void {
    const legs = asked.flatMap(({ offer }): BetLeg[] => {
      if (!offer) return [];
      const { eventId, outcomeTypeId, virtualMarketId, parameters, odd } = offer.probability;
      const category = outcomeCategoryId(outcomeTypeId);
      const { live } = offer.match;
      return [
        { eventId, outcomeTypeId, virtualMarketId, parameters, odd, live, outcomeCategoryId: category },
      ];
    });
    const bet: Bet = {
      id: randomUUID(),
      number: FIRST_NUMBER + this.placed.length,
      accountId,
      vendor: 'SPORTSBOOK',
      type,
      systemSize,
      status: 'CURRENT',
      stake,
      fromBonus,
      odd: type === 'SYSTEM' ? 0 : combinedOdd(legs),
      amount: 0,
      placedAt: this.now(),
      legs,
    };
    this.placed.push(bet);
    this.running.add(bet);
  }

  private askedLegs(basket: Basket, { outcomes }: BetOrderItem): AskedLeg[] {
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
