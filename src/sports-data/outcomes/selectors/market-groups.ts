import type { MarketGroupDefinition } from '@/api/models/markets';

/**
 * Returns the market groups that contain at least one market of the event. `marketIds` contains the event's markets by
 * category id.
 */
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
