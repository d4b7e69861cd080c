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

/** One outcome on which bets are taken opens its market. */
export const getOutcomesMarketTradingStatus = ({ outcomes, eventStatus }: MarketState) =>
  EVENT_STATUSES_BETS_ENABLED.includes(eventStatus) &&
  outcomes.some(({ tradingStatus }) => tradingStatus === EventProbabilityTradingStatus.Trading)
    ? OutcomesMarketTradingStatus.Trading
    : undefined;
