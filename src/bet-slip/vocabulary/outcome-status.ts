import { EventProbabilitiesCategoryStatus, EventProbabilityTradingStatus, EventStatus } from '@/core/wire';

type CategoryStatus = EventProbabilitiesCategoryStatus;
type TradingStatus = EventProbabilityTradingStatus;

export const activeOutcomeStatus: readonly CategoryStatus[] = [EventProbabilitiesCategoryStatus.Trading];
export const activeEventStatus: readonly EventStatus[] = [
  EventStatus.Open,
  EventStatus.Trading,
  EventStatus.Planning,
];
export const activeProbabilityStatus: readonly TradingStatus[] = [EventProbabilityTradingStatus.Trading];

const endedEventStatus: readonly EventStatus[] = [
  EventStatus.Ended,
  EventStatus.Closed,
  EventStatus.Retired,
  EventStatus.Cancelled,
  EventStatus.Postponed,
  EventStatus.Interrupted,
];

/** True if bets on the outcome are suspended and may be accepted again later. */
export const getIsEventPending = (category: CategoryStatus, event: EventStatus, odd: TradingStatus) =>
  category === EventProbabilitiesCategoryStatus.Suspended ||
  event === EventStatus.Suspended ||
  odd === EventProbabilityTradingStatus.Suspended;

/** True if bets on the outcome are closed for good. */
export const getIsEventEnded = (event: EventStatus, odd: TradingStatus) =>
  endedEventStatus.includes(event) || odd === EventProbabilityTradingStatus.Settled;
