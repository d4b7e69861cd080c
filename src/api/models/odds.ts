import type { EventProbabilityTradingStatus, ParameterType } from '@/core/wire';

/** What an outcome is about beyond its type: the line of a total, the player who scores. */
export interface OutcomeParameter {
  type: ParameterType;
  /** A number, a range such as "0-15" or "31+", or an id, always as text. */
  value: string;
}

/** One outcome of an event with its odd. */
export interface EventProbability {
  eventId: number;
  outcomeTypeId: number;
  parameters?: OutcomeParameter[];
  /** Decimal, such as 1.85. */
  odd: number;
  tradingStatus: EventProbabilityTradingStatus;
  suspended?: boolean | null;
  virtualMarketId?: number | null;
}

export interface EventProbabilityMarket {
  marketId: number;
  /** The market is no longer shown. */
  originalCategoryExcluded?: boolean;
  probabilities: EventProbability[];
}

/** An event's odds. */
export interface EventProbabilities {
  eventId: number;
  /** Changes whenever an odd or a trading status does. */
  version: number;
  timestamp: number;
  markets: EventProbabilityMarket[];
}
