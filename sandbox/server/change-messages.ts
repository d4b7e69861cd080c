import {
  type EventProbabilityMarket,
  type EventRecord,
  isOver,
  type World,
  type WorldChange,
} from '../world';

/** What readers of many events are told of a change. Nothing if it makes no difference to them. */
export function describeChange(change: WorldChange, event: EventRecord, world: World): object | undefined {
  switch (change.kind) {
    case 'probabilities': {
      const { probabilities } = event;
      if (!probabilities) return undefined;
      const isMeant = ({ marketId }: { marketId: number }) => change.marketIds.includes(marketId);
      const listed = probabilities.markets.filter(isMeant);
      const isAll = listed.length === change.marketIds.length;
      const known = isAll ? listed : (world.probabilities(event.id)?.markets.filter(isMeant) ?? []);
      const markets = change.marketIds.map(
        (marketId) =>
          known.find((market) => market.marketId === marketId) ?? {
            marketId,
            // Readers keep a market until they are told that it is gone.
            originalCategoryExcluded: true,
            probabilities: [],
          },
      );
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
    const markets = (odds?.markets ?? []).filter((market) => told.get(market.marketId) !== market);
    for (const market of markets) told.set(market.marketId, market);
    return markets.length > 0 ? { probabilities: { ...odds, markets } } : undefined;
  };
}
