import type { ComponentType, ReactNode } from 'react';
import type {
  EventProbabilityOutcome,
  EventSides,
  VirtualMarketInfo,
} from '@/sports-data/vocabulary/outcome-types';

/**
 * An odd button with its title. Keep the same `outcome` object while the outcome is unchanged, so that its button
 * doesn't redraw.
 */
export interface OddCell {
  outcome: EventProbabilityOutcome;
  marketLabel: string;
}

export type Cell = OddCell | string | null;
export type Row = Cell[];

/**
 * `market`: an odd button with its title. `label`: a text. `odd`: an odd button whose title is in the cell before it.
 */
export type ColumnKind = 'market' | 'label' | 'odd';

/** Props of a component that lays out a market. The component passes most of them on to the tables that it draws. */
export interface TemplateProps<Market = VirtualMarketInfo> {
  probabilities: EventProbabilityOutcome[];
  categoryMarket: Market;
  competitors: EventSides;
  renderOdd: (cell: OddCell) => ReactNode;
  /**
   * True if there is no gap above the market: it is the first one in its section of the page, or continues the table of
   * the previous market.
   */
  withoutDivider: boolean;
  /** True if the market continues the table of the previous market. */
  withoutTitle: boolean;
  /** The title above each table. If this is a list, it contains a title for each column. */
  title?: string | string[] | string[][];
  OddsTableComponent: ComponentType<GridProps<Market>>;
}

export interface GridProps<Market = VirtualMarketInfo>
  extends Omit<TemplateProps<Market>, 'OddsTableComponent'> {
  rows: Row[];
  columns: readonly ColumnKind[];
  /** True if titles may be drawn inside the odd buttons. */
  labelInButton?: boolean;
}
