import type { BasketOutcome } from '@/api/models/basket';
import { EventProbabilitiesCategoryStatus, EventProbabilityTradingStatus } from '@/core/wire';
import { upcomingEvent } from './events';

/** The ids of the outcome "the home team wins". */
export const HOME_WINS = { outcomeTypeId: 1021, virtualMarketId: 502 };

export const basketOutcome: BasketOutcome = {
  id: '6f0c2a9e-51d4-4c55-9d0b-3f6f5f0e7a11',
  maxBet: 458_632_946,
  status: EventProbabilitiesCategoryStatus.Trading,
  outcomeCategoryId: 1,
  probability: {
    eventId: upcomingEvent.id,
    ...HOME_WINS,
    parameters: [],
    odd: 1.57,
    suspended: null,
    tradingStatus: EventProbabilityTradingStatus.Trading,
  },
  event: upcomingEvent,
};
