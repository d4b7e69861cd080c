import { isEqual } from '@/core/utils/is-equal';
import type { OutcomesCategory, OutcomesDiff } from '../../vocabulary/outcome-types';
import type { OutcomesSource } from '../outcomes-source';

/**
 * Returns the sections of markets on the page of an event, such as "Halves", after its markets have changed. Returns
 * undefined if the sections stay the same.
 */
const findChangedCategories = (
  { newMarkets, changedMarkets, deletedMarketsIds }: OutcomesDiff,
  { prevOutcomes, vCategoriesSortedIds, vCategoriesInfo, vMarketsInfo }: OutcomesSource,
): OutcomesCategory[] | undefined => {
  const hasOutcomes = (id: number) => {
    if (deletedMarketsIds.has(id)) return false;
    const market = newMarkets[id] ?? prevOutcomes.markets[id];
    return (changedMarkets[id]?.changedOrder ?? market?.outcomesOrder ?? []).length > 0;
  };
  const categories = vCategoriesSortedIds.flatMap((vCategoryId) => {
    const vMarketIds = (vCategoriesInfo[vCategoryId]?.orderedVirtualMarketIds ?? []).filter(
      (id) => vMarketsInfo[id]?.vCategoryId === vCategoryId && hasOutcomes(id),
    );
    return vMarketIds.length > 0 ? { vCategoryId, vMarketIds } : [];
  });
  return isEqual(categories, prevOutcomes.categories) ? undefined : categories;
};

export const createDiff = (): OutcomesDiff => ({
  newMarkets: {},
  changedMarkets: {},
  deletedMarketsIds: new Set(),
});

const isEmpty = ({ newMarkets, changedMarkets, deletedMarketsIds }: OutcomesDiff) =>
  deletedMarketsIds.size === 0 &&
  [newMarkets, changedMarkets].every((markets) => Object.keys(markets).length === 0);

/**
 * Adds the sections of markets on the page of an event ("categories"), such as "Halves", to `diff` if they have
 * changed. Returns null if nothing on the page has changed.
 */
export const completeDiff = (diff: OutcomesDiff, source: OutcomesSource): OutcomesDiff | null => {
  const changedCategories = findChangedCategories(diff, source);
  if (changedCategories) return { ...diff, changedCategories };
  return isEmpty(diff) ? null : diff;
};
