import type { ComponentType, ReactNode } from 'react';
import type {
  EventProbabilityOutcome,
  EventSides,
  VirtualMarketInfo,
} from '@/sports-data/vocabulary/outcome-types';

/**
 * The button of an outcome. Keep the same `outcome` object while the outcome is unchanged, so that its button doesn't
 * redraw.
 */
export interface OddCell {
  outcome: EventProbabilityOutcome;
  marketLabel: string;
}

export type Cell = OddCell | string | null;
export type Row = Cell[];

/**
 * A `market` column contains buttons with the names and the odds of outcomes. A `label` column contains only names,
 * such as "Total (2.5)". An `odd` column contains buttons with odds only, because the `label` column before it shows
 * the names.
 */
export type ColumnKind = 'market' | 'label' | 'odd';

/** Props of a component that lays out a market. The component passes most of them on to the tables that it draws. */
export interface TemplateProps<Market = VirtualMarketInfo> {
  probabilities: EventProbabilityOutcome[];
  categoryMarket: Market;
  competitors: EventSides;
  renderOdd: (cell: OddCell) => ReactNode;
  /**
   * True if there is no gap above the market, because it is the first one in its section of the page, or because it and
   * the previous market look like a single table.
   */
  withoutDivider: boolean;
  /** True if the market needs no title, because it and the previous market look like a single table. */
  withoutTitle: boolean;
  /**
   * The title above each table of odds. If this is a list, or a list of lists, all its texts are joined to one title.
   */
  title?: string | string[] | string[][];
  OddsTableComponent: ComponentType<GridProps<Market>>;
}

export interface GridProps<Market = VirtualMarketInfo>
  extends Omit<TemplateProps<Market>, 'OddsTableComponent'> {
  rows: Row[];
  columns: readonly ColumnKind[];
  /**
   * This app ignores this value. Other apps that share this code can show the names of outcomes inside their buttons if
   * it is true.
   */
  labelInButton?: boolean;
}
