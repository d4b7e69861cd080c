export type TradingStatus = 'PROBABILITY_TRADING' | 'PROBABILITY_SUSPENDED' | 'PROBABILITY_SETTLED';

export interface OutcomeParameter {
  type: string;
  value: string;
}

export interface Outcome {
  outcomeTypeId: number;
  parameters: OutcomeParameter[];
}

/** "RETURN" gives the stake back. */
export type OutcomeResult = 'WIN' | 'LOST' | 'RETURN';

export interface EventProbability extends Outcome {
  eventId: number;
  virtualMarketId: number;
  odd: number;
  tradingStatus: TradingStatus;
}

/** Never changed in place: the same object means the same odds. */
export interface EventProbabilityMarket {
  marketId: number;
  probabilities: EventProbability[];
}

export interface EventProbabilities {
  eventId: number;
  /** Grows with every changed odd or trading status, across restarts too, and stays put otherwise. */
  version: number;
  timestamp: number;
  markets: EventProbabilityMarket[];
}
