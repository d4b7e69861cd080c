import type { Book } from '../odds/book';
import type { MarketLink, Names, TemplateId } from '../types';
import type { Category } from './categories';

/**
 * The names of values that belong to an outcome. For example, "over 2.5" has the `VALUE` 2.5. In responses, the names
 * begin with "PARAMETER_".
 */
export type ParameterName =
  | 'VALUE'
  | 'HOME_SCORE'
  | 'AWAY_SCORE'
  | 'PLAYER_ID'
  | 'COMPETITOR_ID'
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

/** The values that belong to an outcome, such as `{ VALUE: 2.5 }` for "over 2.5". */
export type Parameters = Partial<Record<ParameterName, string | number>>;

/**
 * An outcome that users can bet on. `type` is an index in `Market.types`. `chance` is the outcome's probability, from
 * which the odds are computed.
 */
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
   * The outcome's name on the match page, such as "{$competitor1} +{$PARAMETER_WINNING_MARGIN}". By default, the page
   * shows `name` and the parameters.
   */
  shownAs?: Names;
}

/** Everything about a market: its names, its odds and how the match page arranges them. */
export interface Market {
  id: number;
  category: Category;
  template: TemplateId;
  /**
   * The title above the market's odds on the match page. The page shows it only if the market's `template` begins with
   * L, such as "LK2Template". It may contain placeholders like "{$competitor1}".
   */
  title: Names;
  types: readonly OutcomeType[];
  groupedBy?: readonly ParameterName[];
  includesOvertime?: boolean;
  /**
   * Returns the outcomes that users can bet on, with their chances. To find out whether a bet has won, pass its
   * parameters as `asked`, such as a total of 2.5 goals. The outcomes with these parameters are then returned even if
   * users can no longer bet on them.
   */
  price(book: Book, asked?: Parameters): readonly Price[];
}

export const outcomeTypeId = (marketId: number, index: number) => marketId * 10 + index + 1;

export const marketIdOf = (typeId: number) => Math.floor(typeId / 10);

/** Returns the id of the `VirtualMarketRecord` that describes how the match page shows this market. */
export const virtualMarketId = (marketId: number) => marketId + 400;
