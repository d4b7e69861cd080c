import type { MarketGroupDefinition } from '@/api/models/markets';

/** The groups that hold at least one of the event's markets, given by category id. */
export const getMarketGroupsOfEvent = (
  groups: MarketGroupDefinition[],
  marketIds: Map<number, readonly number[]>,
): MarketGroupDefinition[] =>
  groups.filter(({ categories }) =>
    categories.some(({ marketCategoryId, categoryMarketIds }) => {
      const shown = marketIds.get(marketCategoryId);
      return shown && categoryMarketIds.some((id) => shown.includes(id));
    }),
  );
