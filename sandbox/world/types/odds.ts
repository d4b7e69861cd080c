export type TradingStatus = 'PROBABILITY_TRADING' | 'PROBABILITY_SUSPENDED' | 'PROBABILITY_SETTLED';

export interface OutcomeParameter {
  type: string;
  value: string;
}

export interface Outcome {
  outcomeTypeId: number;
  parameters: OutcomeParameter[];
}

/** The result of an outcome. "RETURN" means that the stake is returned. */
export type OutcomeResult = 'WIN' | 'LOST' | 'RETURN';

export interface EventProbability extends Outcome {
  eventId: number;
  virtualMarketId: number;
  odd: number;
  tradingStatus: TradingStatus;
}

/** The odds of one market. If an odd changes, a new object replaces this one. */
export interface EventProbabilityMarket {
  marketId: number;
  probabilities: EventProbability[];
}

export interface EventProbabilities {
  eventId: number;
  /**
   * Increases whenever an odd of this match changes, or whenever betting on one of its outcomes is stopped or allowed
   * again. The number never falls, even if the server restarts.
   */
  version: number;
  timestamp: number;
  markets: EventProbabilityMarket[];
}
