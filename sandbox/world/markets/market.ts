import type { Book } from '../odds/book';
import type { MarketLink, Names, TemplateId } from '../types';
import type { Category } from './categories';

/** The type of an outcome's parameter, without its prefix "PARAMETER_". */
export type ParameterName =
  | 'VALUE'
  | 'HOME_SCORE'
  | 'AWAY_SCORE'
  | 'PLAYER_ID'
  | 'GOAL_NUMBER'
  | 'GOALS_RANGE'
  | 'EXACT'
  | 'WINNING_MARGIN'
  | 'HALF_NUMBER'
  | 'PERIOD_NUMBER'
  | 'QUARTER_NUMBER'
  | 'SET_NUMBER'
  | 'MAP_NUMBER'
  | 'FROM'
  | 'TO';

/** The parameters of an outcome, in the order in which the server sends them. */
export type Parameters = Partial<Record<ParameterName, string | number>>;

/** An outcome on offer: the index of its type in the market, and its chance. */
export type Price = readonly [type: number, chance: number, parameters?: Parameters];

export interface OutcomeType {
  name: Names;
  /** The outcome's name below the market's title. Only needed if `name` would repeat that title. */
  shortName?: Names;
  link?: MarketLink;
  /**
   * The code by which clients find an outcome, such as П1 for a home win. Only the markets in lists of matches have
   * codes.
   */
  code?: string;
  /**
   * The displayed name with placeholders, such as "{$competitor1} +{$PARAMETER_WINNING_MARGIN}". By default, the name
   * consists of type and parameters.
   */
  shownAs?: Names;
}

/** Everything about a market: its names, its odds and how the match page arranges them. */
export interface Market {
  id: number;
  category: Category;
  template: TemplateId;
  /**
   * The title above the odds. The match page only shows it if `template` begins with L. It may contain placeholders
   * like "{$competitor1}".
   */
  title: Names;
  types: readonly OutcomeType[];
  groupedBy?: readonly ParameterName[];
  includesOvertime?: boolean;
  /**
   * Returns the outcomes on offer. With `asked`, returns the outcomes with these parameters, even if they are no longer
   * on offer, because running bets need their chances.
   */
  price(book: Book, asked?: Parameters): readonly Price[];
}

export const outcomeTypeId = (marketId: number, index: number) => marketId * 10 + index + 1;

export const marketIdOf = (typeId: number) => Math.floor(typeId / 10);

/** Returns the id under which the match page shows this market's odds. */
export const virtualMarketId = (marketId: number) => marketId + 400;
