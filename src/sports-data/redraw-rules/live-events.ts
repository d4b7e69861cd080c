import type { Event } from '@/api/models/events';
import type { EventProbabilityMarket } from '@/api/models/odds';
import { isEqualDepth } from '@/core/utils/is-equal-depth';
import { HotProbabilityMarketType } from '@/core/wire';

// Screens that read much and show little keep what they have drawn while the new value is equal by these rules.

const MARKET_TAB_BY_MARKET_ID: Record<number, HotProbabilityMarketType> = {
  100: HotProbabilityMarketType.MatchWinnerX2WithOt,
  101: HotProbabilityMarketType.Total,
  102: HotProbabilityMarketType.MatchWinnerX3,
  104: HotProbabilityMarketType.Handicap,
  105: HotProbabilityMarketType.MatchWinnerX2,
  106: HotProbabilityMarketType.HandicapWithOt,
  107: HotProbabilityMarketType.TotalWithOt,
  108: HotProbabilityMarketType.DoubleChance,
  109: HotProbabilityMarketType.Unknown,
};

interface LiveEvents {
  events: Event[];
  currentTab: HotProbabilityMarketType;
}

/** All outcomes count, wherever they stand: a card picks the two that are nearest to each other. */
const isEqualMarket = (
  previous: EventProbabilityMarket,
  next: EventProbabilityMarket | undefined,
  tab: HotProbabilityMarketType,
) =>
  previous.marketId === next?.marketId &&
  (MARKET_TAB_BY_MARKET_ID[previous.marketId] !== tab ||
    isEqualDepth(previous.probabilities, next.probabilities, Number.POSITIVE_INFINITY));

const isEqualCard = (previous: Event, next: Event | undefined, tab: HotProbabilityMarketType) => {
  const markets = previous.probabilities?.markets ?? [];
  const nextMarkets = next?.probabilities?.markets ?? [];
  return (
    previous.id === next?.id &&
    previous.status === next.status &&
    isEqualDepth(previous.statistics, next.statistics) &&
    markets.length === nextMarkets.length &&
    markets.every((market, index) => isEqualMarket(market, nextMarkets[index], tab))
  );
};

/** Odds that the tab doesn't show don't count. */
export const isEqualLiveEventsList = (previous: LiveEvents, next: LiveEvents) =>
  previous.currentTab === next.currentTab &&
  previous.events.length === next.events.length &&
  previous.events.every((event, index) => isEqualCard(event, next.events[index], next.currentTab));

/** For the tabs of sports, which show no counts. */
export const isEqualLiveSportsCounter = (
  previous: readonly { id: number }[],
  next: readonly { id: number }[],
) => previous.length === next.length && previous.every(({ id }, index) => id === next[index]?.id);

/** A list that isn't the shown one leaves the new tab for later. */
export const isEqualLiveSportId = (
  previousTab: HotProbabilityMarketType,
  nextTab: HotProbabilityMarketType,
  sportId?: number,
  shownSportId?: number,
) => sportId !== shownSportId || previousTab === nextTab;
