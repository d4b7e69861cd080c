import type { ComponentType, ReactNode } from 'react';
import type {
  EventProbabilityOutcome,
  EventSides,
  VirtualMarketInfo,
} from '@/sports-data/vocabulary/outcome-types';

/** An odd button and its title. Outcomes keep their identity in it, so that an unchanged one isn't drawn again. */
export interface OddCell {
  outcome: EventProbabilityOutcome;
  marketLabel: string;
}

export type Cell = OddCell | string | null;
export type Row = Cell[];

/** How a column's cells are drawn: odd buttons with their titles, texts, or odds whose titles stand before them. */
export type ColumnKind = 'market' | 'label' | 'odd';

/** What a market's layout needs to know, and what it hands on to its grids. */
export interface TemplateProps<Market = VirtualMarketInfo> {
  probabilities: EventProbabilityOutcome[];
  categoryMarket: Market;
  competitors: EventSides;
  renderOdd: (cell: OddCell) => ReactNode;
  /** No gap above: the market is the first of its category, or goes on with the table before it. */
  withoutDivider: boolean;
  /** It goes on with the table before it. */
  withoutTitle: boolean;
  /** Stands above each grid; of several texts each heads a column. */
  title?: string | string[] | string[][];
  OddsTableComponent: ComponentType<GridProps<Market>>;
}

export interface GridProps<Market = VirtualMarketInfo>
  extends Omit<TemplateProps<Market>, 'OddsTableComponent'> {
  rows: Row[];
  columns: readonly ColumnKind[];
  /** Titles may stand in the odd buttons instead of before them. */
  labelInButton?: boolean;
}
