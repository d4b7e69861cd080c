import {
  type EventProbabilityMarket,
  type EventRecord,
  isOver,
  type World,
  type WorldChange,
} from '../world';

/**
 * Describes a market in a message. Clients keep odds that a message doesn't mention. To remove all odds of a market,
 * the message must mark the market as excluded.
 */
const describeMarket = (market: EventProbabilityMarket) =>
  market.probabilities.every(({ tradingStatus }) => tradingStatus === 'PROBABILITY_SETTLED')
    ? { marketId: market.marketId, originalCategoryExcluded: true, probabilities: [] }
    : market;

/**
 * Describes a change of a match, such as a new score, for clients that show lists of matches. Returns undefined for new
 * odds while no bets on the match are accepted.
 */
export function describeChange(change: WorldChange, event: EventRecord, world: World): object | undefined {
  switch (change.kind) {
    case 'probabilities': {
      const { probabilities } = event;
      if (!probabilities) return undefined;
      const markets = world
        .marketsSoFar(event.id)
        .filter(({ marketId }) => change.marketIds.includes(marketId))
        .map(describeMarket);
      return { probabilities: { ...probabilities, markets } };
    }
    case 'statistics':
      return { statistics: { eventId: event.id, statistics: event.statistics } };
    case 'event': {
      // Send `top` as false after the end of the match, so that clients remove the match from the home page.
      const top = event.top && !isOver(event.status);
      // Clients recognise a message that describes the whole match by `outcomesCount: null`.
      return { event: { ...event, top, outcomesCount: null } };
    }
  }
}

/**
 * Returns a function that creates messages for clients about a match's odds. Each message contains only the markets
 * that have changed since the previous call.
 */
export function trackOddsChanges(world: World, eventId: number) {
  const sent = new Map<number, EventProbabilityMarket>();
  return (): object | undefined => {
    const odds = world.probabilities(eventId);
    if (!odds) return undefined;
    const changed = world.marketsSoFar(eventId).filter((market) => sent.get(market.marketId) !== market);
    for (const market of changed) sent.set(market.marketId, market);
    return changed.length > 0
      ? { probabilities: { ...odds, markets: changed.map(describeMarket) } }
      : undefined;
  };
}
