export interface Sport {
  id: number;
  /** Names the sport whatever the language: "Football". */
  code: string;
  name: string;
  /** The sport whose lists also show this one. */
  genericSportId?: number | null;
}

export interface Currency {
  id: number;
  /** Such as "USD". */
  code: string;
  symbol: string;
}

/** The limits of a currency, in its hundredths. */
export interface SystemCurrency {
  currency: Currency;
  min_bet: number;
  max_payout: number;
}

export interface MatchPhase {
  id: number;
  name: string;
}

export interface EntityTag {
  id: number;
  name: string;
}

export interface Language {
  code: string;
}

export interface Player {
  id: number;
  name: string;
}
