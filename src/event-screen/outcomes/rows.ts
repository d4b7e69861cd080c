import { MERGED_TEMPLATES } from '@/markets/vocabulary/template-ids';
import type { ShownOutcomesCategory } from '@/sports-data/outcomes/selectors';
import type { VirtualMarketInfo } from '@/sports-data/vocabulary/outcome-types';

interface CategoryRow {
  kind: 'category';
  id: number;
  name: string;
  isOpen: boolean;
}

export interface MarketRow {
  kind: 'market';
  market: VirtualMarketInfo;
  isFirst: boolean;
  isLast: boolean;
  /** True if this market and the one before it look like a single table. */
  isMerged: boolean;
}

/**
 * A row of the list of markets: the title of a category, or one of its markets. Separate rows let the list draw only
 * the visible markets.
 */
export type OutcomesRow = CategoryRow | MarketRow;

const isMergeable = (market?: VirtualMarketInfo) =>
  !!market && MERGED_TEMPLATES.includes(market.outcomesGroup.renderTemplateId);

const getMarketRow = (market: VirtualMarketInfo, index: number, markets: VirtualMarketInfo[]): MarketRow => ({
  kind: 'market',
  market,
  isFirst: index === 0,
  isLast: index === markets.length - 1,
  isMerged: isMergeable(market) && isMergeable(markets[index - 1]),
});

export const getRows = (
  categories: readonly ShownOutcomesCategory[],
  closedIds: ReadonlySet<number>,
): OutcomesRow[] =>
  categories.flatMap(({ vCategoryId: id, vCategoryName: name, vMarkets }) => {
    const isOpen = !closedIds.has(id);
    return [{ kind: 'category', id, name, isOpen }, ...(isOpen ? vMarkets.map(getMarketRow) : [])];
  });

export const getRowKey = (row: OutcomesRow) =>
  row.kind === 'market' ? `market ${row.market.id}` : `category ${row.id}`;

/** Returns the row's type. The list of markets reuses views for rows of the same type. */
export const getRowType = (row: OutcomesRow) =>
  row.kind === 'market' ? row.market.outcomesGroup.renderTemplateId : row.kind;
