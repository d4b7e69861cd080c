import {
  type EventProbabilityMarket,
  type EventRecord,
  isOver,
  type World,
  type WorldChange,
} from '../world';

/**
 * Describes a market in a message. Clients keep odds that a message doesn't mention, so removed odds are sent as
 * settled, and a market without open odds as excluded.
 */
const describeMarket = (market: EventProbabilityMarket) =>
  market.probabilities.every(({ tradingStatus }) => tradingStatus === 'PROBABILITY_SETTLED')
    ? { marketId: market.marketId, originalCategoryExcluded: true, probabilities: [] }
    : market;

/** Returns the message about a change for clients that follow many events, or undefined if they aren't affected. */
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
      // Send null as the number of outcomes, because this marks a message with the complete event. Send `top` as false
      // after the end of the match, so that clients remove it from the home page.
      const top = event.top && !isOver(event.status);
      return { event: { ...event, top, outcomesCount: null } };
    }
  }
}

/** Returns a function that describes all odds of an event that have changed since its last call. */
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
