import type { MarketGroupDefinition } from '@/api/models/markets';

/**
 * Returns the groups of markets by which the user can filter the page of an event, such as "Goals". Leaves out groups
 * without markets. `marketIds` contains the ids of the event's markets by the id of their category, such as "Correct
 * score".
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
