import type { Book } from '../odds/book';
import type { MarketLink, Names, TemplateId } from '../types';
import type { Category } from './categories';

/** A parameter's type without its "PARAMETER_". */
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

/** In the order in which they are sent. */
export type Parameters = Partial<Record<ParameterName, string | number>>;

/** An outcome on offer: the place of its type in the market, and how likely it is. */
export type Price = readonly [type: number, chance: number, parameters?: Parameters];

export interface OutcomeType {
  name: Names;
  link?: MarketLink;
  /** The main outcomes have codes that clients know. */
  code?: string;
  /** Replaces the name made of type and parameters: a template. */
  shownAs?: Names;
}

/** Everything about a market in one place: how it is named, drawn and priced. */
export interface Market {
  id: number;
  category: Category;
  template: TemplateId;
  /** Drawn above the odds by the templates that begin with L. May hold "{$…}". */
  title: Names;
  types: readonly OutcomeType[];
  groupedBy?: readonly ParameterName[];
  /** Counts a match to its very end, overtime included. */
  toTheEnd?: boolean;
  /** With `asked`, the parameters of an outcome that was bet on, it is priced even if no longer on offer. */
  price(book: Book, asked?: Parameters): readonly Price[];
}

export const outcomeTypeId = (marketId: number, place: number) => marketId * 10 + place + 1;

export const marketIdOf = (typeId: number) => Math.floor(typeId / 10);

/** The displayed market that shows a market's odds. */
export const virtualMarketId = (marketId: number) => marketId + 400;
