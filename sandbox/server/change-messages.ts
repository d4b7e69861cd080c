import {
  type EventProbabilityMarket,
  type EventRecord,
  isOver,
  type World,
  type WorldChange,
} from '../world';

/** Readers keep what they aren't told of, so odds that are gone are told as settled, and a market without others as excluded. */
const tellMarket = (market: EventProbabilityMarket) =>
  market.probabilities.every(({ tradingStatus }) => tradingStatus === 'PROBABILITY_SETTLED')
    ? { marketId: market.marketId, originalCategoryExcluded: true, probabilities: [] }
    : market;

/** What readers of many events are told of a change. Nothing if it makes no difference to them. */
export function describeChange(change: WorldChange, event: EventRecord, world: World): object | undefined {
  switch (change.kind) {
    case 'probabilities': {
      const { probabilities } = event;
      if (!probabilities) return undefined;
      const markets = world
        .marketsSoFar(event.id)
        .filter(({ marketId }) => change.marketIds.includes(marketId))
        .map(tellMarket);
      return { probabilities: { ...probabilities, markets } };
    }
    case 'statistics':
      return { statistics: { eventId: event.id, statistics: event.statistics } };
    case 'event': {
      // Readers take a whole event only without a count, and drop what isn't top from the home page.
      const top = event.top && !isOver(event.status);
      return { event: { ...event, top, outcomesCount: null } };
    }
  }
}

/** Tells the odds of one event: each time those of its markets that differ from what was told before. */
export function oddsTeller(world: World, eventId: number) {
  const told = new Map<number, EventProbabilityMarket>();
  return (): object | undefined => {
    const odds = world.probabilities(eventId);
    if (!odds) return undefined;
    const changed = world.marketsSoFar(eventId).filter((market) => told.get(market.marketId) !== market);
    for (const market of changed) told.set(market.marketId, market);
    return changed.length > 0 ? { probabilities: { ...odds, markets: changed.map(tellMarket) } } : undefined;
  };
}
