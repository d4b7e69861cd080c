import { number, optional, orNull, record, roundNumber, type TypeOf, text, withDefault } from '../records';

export const sport = record({
  id: number,
  /** The name by which the app recognises the sport, for example "Football". Unlike `name`, it is never translated. */
  code: withDefault(text, ''),
  name: withDefault(text, ''),
  /**
   * The id of the sport whose lists also contain the events of this sport, such as "Cybersport" for a computer game.
   */
  genericSportId: optional(orNull(number)),
});
export type Sport = TypeOf<typeof sport>;

export const currency = record({
  id: number,
  /** The currency code, for example "USD". */
  code: withDefault(text, ''),
  symbol: withDefault(text, ''),
});
export type Currency = TypeOf<typeof currency>;

/** The limits for bets in a currency, in hundredths of it. */
export const systemCurrency = record({
  currency,
  min_bet: withDefault(roundNumber, 0),
  max_payout: withDefault(roundNumber, 0),
});
export type SystemCurrency = TypeOf<typeof systemCurrency>;

export const matchPhase = record({ id: number, name: withDefault(text, '') });
export type MatchPhase = TypeOf<typeof matchPhase>;

export const entityTag = record({ id: number, name: withDefault(text, '') });
export type EntityTag = TypeOf<typeof entityTag>;

export const language = record({ code: text });
export type Language = TypeOf<typeof language>;

export const player = record({ id: number, name: withDefault(text, '') });
export type Player = TypeOf<typeof player>;
