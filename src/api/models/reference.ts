import { number, optional, or, orNull, record, roundNumber, type TypeOf, text } from '../records';

export const sport = record({
  id: number,
  /** Names the sport whatever the language: "Football". */
  code: or(text, ''),
  name: or(text, ''),
  /** The sport whose lists also show this one. */
  genericSportId: optional(orNull(number)),
});
export type Sport = TypeOf<typeof sport>;

export const currency = record({
  id: number,
  /** Such as "USD". */
  code: or(text, ''),
  symbol: or(text, ''),
});
export type Currency = TypeOf<typeof currency>;

/** The limits of a currency, in its hundredths. */
export const systemCurrency = record({
  currency,
  min_bet: or(roundNumber, 0),
  max_payout: or(roundNumber, 0),
});
export type SystemCurrency = TypeOf<typeof systemCurrency>;

export const matchPhase = record({ id: number, name: or(text, '') });
export type MatchPhase = TypeOf<typeof matchPhase>;

export const entityTag = record({ id: number, name: or(text, '') });
export type EntityTag = TypeOf<typeof entityTag>;

export const language = record({ code: text });
export type Language = TypeOf<typeof language>;

export const player = record({ id: number, name: or(text, '') });
export type Player = TypeOf<typeof player>;
