import type { Event } from '@/api/models/events';
import { isEqual } from '@/core/utils/is-equal';
import { HotProbabilityMarketType } from '@/core/wire';
import { getProbabilityParameterValue } from '../vocabulary';

/** Event lists have a tab for each market that they show. Contains these tabs by market id. */
const MARKET_TAB_BY_MARKET_ID: Partial<Record<number, HotProbabilityMarketType>> = {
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

interface ShownEvents {
  events: readonly Event[];
  currentTab: HotProbabilityMarketType;
}

const getShownMarkets = ({ probabilities }: Event, tab: HotProbabilityMarketType) =>
  probabilities?.markets.map((market) => [
    market.marketId,
    MARKET_TAB_BY_MARKET_ID[market.marketId] === tab &&
      market.probabilities.map((outcome) => [
        outcome.outcomeTypeId,
        getProbabilityParameterValue(outcome)?.value,
        outcome.odd,
      ]),
  ]);

const isEqualCard = (previous: Event, next: Event | undefined, tab: HotProbabilityMarketType) =>
  previous.id === next?.id &&
  previous.status === next.status &&
  isEqual(previous.statistics, next.statistics) &&
  isEqual(getShownMarkets(previous, tab), getShownMarkets(next, tab));

/**
 * @kept Not used by this app, but by other apps that share this code and whose lists pass events to their cards. True
 * if the cards would look the same.
 */
export const isEqualLiveEventsList = (previous: ShownEvents, next: ShownEvents) =>
  previous.events.length === next.events.length &&
  previous.currentTab === next.currentTab &&
  previous.events.every((event, index) => isEqualCard(event, next.events[index], next.currentTab));
