import type { Fixture } from '../../calendar/calendar';
import type { Programme } from '../../programme';
import type { Dice } from '../../random';
import type { Offer } from '../offer';

const HOUR = 3_600_000;

/** What somebody looked for to bet on. */
export interface Wish {
  isMeant(fixture: Fixture): boolean;
  /** The match that was being played on its court is 0. The next one unless told. */
  ahead?: number;
  /** Of the main ones unless told. */
  marketId?: number;
  /** The longest odds that seemed worth a try. */
  upTo?: number;
}

/** An outcome that was on offer at that time, on a match that isn't among those `taken`. */
export function findOffer(
  programme: Programme,
  { isMeant, ahead = 1, marketId, upTo = 3.5 }: Wish,
  { at, taken, dice }: { at: number; taken: readonly number[]; dice: Dice },
): Offer | undefined {
  const { calendar } = programme;
  for (const court of dice.shuffle(calendar.courts)) {
    const fixture = calendar.fixture(court, calendar.latestOn(court, at) + ahead);
    const isSoon = ahead > 1 || fixture.startsAt < at + 3 * HOUR;
    if (!isSoon || taken.includes(fixture.id) || !isMeant(fixture)) continue;
    const match = programme.matchAt(fixture, at);
    if (match.status === 'EVENT_SUSPENDED') continue;
    const { markets = [] } = match.probabilities(marketId ? 'event' : 'lists') ?? {};
    const odds = markets
      .filter((market) => !marketId || market.marketId === marketId)
      .flatMap(({ probabilities }) => probabilities.filter(({ odd }) => odd >= 1.15 && odd <= upTo));
    const probability = odds[dice.whole(0, odds.length - 1)];
    if (probability) return { match, probability };
  }
  return undefined;
}
