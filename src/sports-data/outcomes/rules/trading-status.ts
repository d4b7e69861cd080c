import { EventProbabilityTradingStatus, EventStatus } from '@/core/wire';
import { OutcomesMarketTradingStatus } from '../../vocabulary/outcome-types';

const EVENT_STATUSES_BETS_ENABLED: EventStatus[] = [
  EventStatus.Open,
  EventStatus.Trading,
  EventStatus.Planning,
];

interface MarketState {
  outcomes: readonly { tradingStatus: EventProbabilityTradingStatus }[];
  eventStatus: EventStatus;
}

/** Returns "Trading" if users can bet on at least one outcome of the market, otherwise undefined. */
export const getOutcomesMarketTradingStatus = ({ outcomes, eventStatus }: MarketState) =>
  EVENT_STATUSES_BETS_ENABLED.includes(eventStatus) &&
  outcomes.some(({ tradingStatus }) => tradingStatus === EventProbabilityTradingStatus.Trading)
    ? OutcomesMarketTradingStatus.Trading
    : undefined;
