import type { Competitor, Event, EventsUpdateMessage } from '@/api/models/events';
import type { EventProbabilities, EventProbabilityMarket } from '@/api/models/odds';
import type { Tournament } from '@/api/models/tournaments';

// A record that comes incomplete costs itself at most: neither those beside it nor the screens that list them.

type Incomplete<Item> = { [Field in keyof Item]?: Item[Field] | null };

const hasOdds = (market: Incomplete<EventProbabilityMarket>) => Array.isArray(market.probabilities);

/** The same record when nothing is missing. */
export const readOdds = <Odds extends EventProbabilities | null | undefined>(odds: Odds): Odds | null => {
  if (!odds) return odds;
  if (!Array.isArray(odds.markets)) return null;
  return odds.markets.every(hasOdds) ? odds : { ...odds, markets: odds.markets.filter(hasOdds) };
};

const hasName = ({ name }: Incomplete<Tournament | Competitor>) => typeof name === 'string';

export const withName = <Item extends { name: string }>(item: Item): Item =>
  hasName(item) ? item : { ...item, name: '' };

/** A public network answers with its log-in page: what isn't an event is nothing. */
export const readEvent = (event: Event | null | undefined): Event | undefined => {
  if (!event?.tournament || !Array.isArray(event.competitors)) return undefined;
  const probabilities = readOdds(event.probabilities);
  const isNamed = hasName(event.tournament) && event.competitors.every(hasName);
  if (isNamed && probabilities === event.probabilities) return event;
  return {
    ...event,
    probabilities,
    tournament: withName(event.tournament),
    competitors: event.competitors.map(withName),
  };
};

export const readEvents = (events: readonly Event[]) => events.flatMap((event) => readEvent(event) ?? []);

/** One without a name can't be chosen. */
export const readTournaments = (tournaments: readonly Tournament[]) => tournaments.filter(hasName);

export const readMessage = (message: EventsUpdateMessage): EventsUpdateMessage => {
  const { event, probabilities } = message;
  return {
    ...message,
    probabilities: readOdds(probabilities) ?? undefined,
    // Only a whole event comes with its tournament.
    event: event?.tournament ? readEvent(event as Event) : event,
  };
};
