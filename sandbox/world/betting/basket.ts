import { randomUUID } from 'node:crypto';
import { isOutcome } from '../odds/results';
import type { Programme } from '../programme';
import { eventHeading } from '../records/event';
import { outcomeCategoryId } from '../reference/markets';
import type { BasketRecord, Choice, EventProbability, Locale } from '../types';
import { dependentGroups } from './dependence';
import { largestStake, type Offer, offerOf } from './offer';
import { HIGHEST_ODD } from './payout';

interface Entry {
  id: string;
  /** The outcome with its latest odd. The bet slip still shows it when the outcome is no longer on offer. */
  last: EventProbability;
}

/**
 * The bet slip: the outcomes that a user has chosen. An outcome stays until the user bets on it or removes it, even if
 * the match ends.
 */
export class Basket {
  private entries: Entry[] = [];

  constructor(private readonly programme: Programme) {}

  add(choice: Choice): boolean {
    const isChosen = isOutcome(choice);
    if (this.entries.some(({ last }) => last.eventId === choice.eventId && isChosen(last))) return true;
    const offer = offerOf(this.programme, choice);
    // Use random ids. After a restart of the simulated server, a counter would begin again and give the id of an
    // earlier outcome to another one.
    if (offer) this.entries.push({ id: randomUUID(), last: offer.probability });
    return offer !== undefined;
  }

  remove(ids: readonly string[]): void {
    this.entries = this.entries.filter(({ id }) => !ids.includes(id));
  }

  clear(): void {
    this.entries = [];
  }

  offer(entryId: string): Offer | undefined {
    const entry = this.entries.find(({ id }) => id === entryId);
    const offer = entry && offerOf(this.programme, entry.last, entry.last);
    if (entry && offer) entry.last = offer.probability;
    return offer;
  }

  record(currencyId: number, locale: Locale, now: number): BasketRecord {
    const offers = this.entries.flatMap(({ id }) => {
      const offer = this.offer(id);
      return offer ? [{ id, offer }] : [];
    });
    return {
      outcomes: offers.map(({ id, offer }) => ({
        id,
        status: 'CATEGORY_TRADING',
        outcomeCategoryId: outcomeCategoryId(offer.probability.outcomeTypeId),
        maxBet: largestStake(offer, currencyId, now),
        probability: offer.probability,
        event: eventHeading(offer.match, locale),
      })),
      dependentEventGroups: dependentGroups(offers.map(({ offer }) => offer.match.fixture)),
      constraints: { betExpressMaxCoef: HIGHEST_ODD },
      appliedCouponIds: [],
    };
  }
}
